import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { px2dp } from '../metrics';
import { VyText } from '../VyText';

/** One or two tabs share the row; more are as wide as their labels. */
const WIDTHS: Record<number, number> = { 1: px2dp(100), 2: px2dp(375 / 2 - 40) };

/** Draws a tab's label on one line. */
export const tabLabel = (tabs: number, style: StyleProp<TextStyle>) =>
  function TabLabel({ color, children }: { color: string; children: string }) {
    return (
      <VyText
        numberOfLines={1}
        selectable={false}
        style={[styles.label, { width: WIDTHS[tabs], color }, style]}
      >
        {children}
      </VyText>
    );
  };

const styles = StyleSheet.create({ label: { fontSize: px2dp(14), textAlign: 'center' } });
