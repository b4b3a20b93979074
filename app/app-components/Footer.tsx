import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';

interface FooterProps {
  /** For bottom sheets: without a line above the bar. */
  round?: boolean;
  children?: ReactNode;
}

/** The bar of actions at the bottom of a screen or a sheet. */
export const Footer = ({ round = false, children }: FooterProps) => (
  <View style={[styles.bar, !round && styles.line]}>
    <View style={styles.actions}>{children}</View>
    <VyHomeIndicatorPlaceholder />
  </View>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: color.white },
  line: { borderTopWidth: 1, borderTopColor: color.line_tertiary },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 11, paddingHorizontal: 16, paddingVertical: 8 },
});
