/*
 * Renders a short text in the colours that `tagColors` picks for a colour name and its two
 * variants. It is memoized with a shallow comparison, so a `style` object or `renderTitle`
 * function created anew on each render makes it render again.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { tagColors } from './tagColors';

export interface ColorTagProps {
  title?: string | null;
  /** One of the theme's tag colours, such as `green`. */
  color?: string;
  hollow?: boolean;
  reverse?: boolean;
  renderTitle?: (title: string) => string;
  style?: StyleProp<TextStyle>;
}

/** A small tag that shows a state or a kind. */
export const ColorTag = memo(function ColorTag({
  title,
  color = 'green',
  hollow,
  reverse,
  renderTitle,
  style,
}: ColorTagProps) {
  // Checked before `renderTitle` runs, so that function never receives an empty title, and an
  // empty tag leaves no margins behind.
  if (!title) return null;
  return (
    <VyText
      selectable={false}
      numberOfLines={1}
      style={[styles.tag, tagColors(color, { hollow, reverse }), style]}
    >
      {renderTitle ? renderTitle(title) : title}
    </VyText>
  );
});

/**
 * The outer margins separate neighbouring tags. `style` comes last, so a caller can reset them, as
 * `ChoiceRow` does.
 */
const styles = StyleSheet.create({
  tag: {
    maxWidth: '100%',
    marginRight: px2dp(6),
    marginBottom: px2dp(6),
    paddingHorizontal: px2dp(6),
    paddingVertical: px2dp(1),
    borderRadius: px2dp(2),
    fontSize: FontSize.fs_12,
    lineHeight: px2dp(17),
  },
});
