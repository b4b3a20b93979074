import { StyleSheet, View } from 'react-native';
import { TipText } from '@/modules/component/display/TipText';
import { H5WebContainer } from '@/modules/component/webPages/H5WebContainer';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

const showRules = () =>
  $showCommonModal({
    animationType: 'bottom',
    renderContentView: () => (
      <View style={styles.sheet}>
        <H5WebContainer params={{ uri: '/taxrate' }} />
      </View>
    ),
  });

/** What the tax rates of a device depend on. */
export const TaxNote = () => (
  <TipText
    titleView={
      <VyText style={styles.note}>
        可选税率与主体、开票类型、租赁模式有关，若商机匹配至联营商，税率为13%，
        <VyText accessibilityRole="link" style={[styles.note, styles.link]} onPress={showRules}>
          查看详细规则
        </VyText>
        。
      </VyText>
    }
  />
);

const styles = StyleSheet.create({
  sheet: { width: px2dp(375), height: px2dp(335), backgroundColor: color.white },
  note: { color: color.text_tertiary, fontSize: FontSize.fs_12, lineHeight: px2dp(18) },
  link: { color: color.pdf_blue },
});
