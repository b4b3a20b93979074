import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';

interface TipTextProps {
  title?: string;
  titleView?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  showTipIcon?: boolean;
}

/** A grey hint under a field or a section. */
export const TipText = ({ title, titleView, textStyle, showTipIcon = false }: TipTextProps) => (
  <View style={[styles.box, showTipIcon && styles.row]}>
    {showTipIcon && <VyImageView name="tip_icon" style={styles.icon} />}
    {!!title && <VyText style={[styles.text, textStyle]}>{title}</VyText>}
    {titleView}
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: px2dp(15), paddingBottom: px2dp(10) },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: px2dp(14), height: px2dp(14), marginRight: px2dp(6) },
  text: { flexShrink: 1, color: '#999999', fontSize: FontSize.fs_12 },
});
