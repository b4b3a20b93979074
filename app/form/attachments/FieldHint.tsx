import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

/** A hint under the files of a field. */
export const FieldHint = ({ text }: { text?: ReactNode }) =>
  !!text && <VyText style={styles.hint}>{text}</VyText>;

const styles = StyleSheet.create({
  hint: { marginVertical: px2dp(8), fontSize: FontSize.fs_12, color: color.text_tertiary },
});
