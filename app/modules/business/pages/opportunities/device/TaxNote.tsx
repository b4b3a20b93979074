import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TipText } from '@/kit/display/TipText';
import { H5WebContainer } from '@/kit/webPages/H5WebContainer';
import { px2dp } from '@/VyComponent/base/metrics';
import { Overlay } from '@/VyComponent/base/Overlay';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

/** Says what the tax rates of a device depend on, and opens the detailed rules. */
export function TaxNote() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <TipText
        titleView={
          <VyText style={styles.note}>
            可选税率与主体、开票类型、租赁模式有关，若商机匹配至联营商，税率为13%，
            <VyText
              accessibilityRole="link"
              style={[styles.note, styles.link]}
              onPress={() => setIsOpen(true)}
            >
              查看详细规则
            </VyText>
            。
          </VyText>
        }
      />
      {/* Not a global window: the web page needs the navigation context of this screen. */}
      <Overlay
        visible={isOpen}
        animation="slide"
        animatesOut
        style={styles.bottom}
        onPressMask={close}
        onRequestClose={close}
      >
        <View style={styles.sheet}>
          <H5WebContainer params={{ uri: '/taxrate' }} />
        </View>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  sheet: { width: '100%', height: px2dp(335), backgroundColor: color.white },
  note: { color: color.text_tertiary, fontSize: FontSize.fs_12, lineHeight: px2dp(18) },
  link: { color: color.pdf_blue },
});
