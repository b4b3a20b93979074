import type { ComponentProps } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { type Option, read, textOf } from './Option';
import { useStateFrom } from './useStateFrom';

interface RadioButtonProps {
  /** The group's name for screen readers. */
  title?: string;
  /** Records with `value` and a label, or plain values. */
  data?: readonly Option[];
  /** The chosen value. Whenever it changes, it replaces the user's choice. */
  defaultValue?: unknown;
  /** "radioButton" shows chips, anything else circles. */
  type?: string;
  itemKey?: string;
  disabled?: boolean;
  /** Called when another item is chosen. */
  onChange?: (value: unknown, index: number) => void;
  /** Called on every press, even on the chosen item or in a disabled group. */
  onPress?: (value: unknown, index: number) => void;
  horizontalScroll?: boolean;
  horizontalProps?: ComponentProps<typeof ScrollView>;
  style?: StyleProp<ViewStyle>;
}

/** A single choice, shown as circles or chips. */
export function RadioButton({
  title,
  data = [],
  defaultValue,
  type = 'radio',
  itemKey = 'label',
  disabled = false,
  onChange,
  onPress,
  horizontalScroll = false,
  horizontalProps,
  style,
}: RadioButtonProps) {
  const [chosen, setChosen] = useStateFrom(defaultValue, value => value);

  const press = (value: unknown, index: number) => {
    if (!disabled && value !== chosen) {
      setChosen(value);
      onChange?.(value, index);
    }
    onPress?.(value, index);
  };

  const chips = type === 'radioButton';
  const wraps = chips && data.length > 3 && !horizontalScroll;
  const items = data.map((item, index) => {
    const value = read(item, 'value') ?? item;
    const label = textOf(item, itemKey);
    const on = value === chosen;
    const state = { accessibilityRole: 'radio', 'aria-checked': on } as const;
    if (chips) {
      return (
        <View key={index} style={!horizontalScroll && { width: data.length > 3 ? '25%' : '33.3%' }}>
          <VyTouch
            {...state}
            onPress={() => press(value, index)}
            style={[styles.chip, horizontalScroll && styles.apart, on && styles.chipOn]}
          >
            <VyText selectable={false} style={[styles.chipText, on && styles.chipTextOn]}>
              {label}
            </VyText>
          </VyTouch>
        </View>
      );
    }
    return (
      <VyTouch key={index} {...state} onPress={() => press(value, index)} style={styles.option}>
        <View style={[styles.circle, on && styles.circleOn, disabled && styles.dim]}>
          {on && <View style={styles.dot} />}
        </View>
        <VyText selectable={false}>{label}</VyText>
      </VyTouch>
    );
  });

  const group = (
    <View
      accessibilityRole="radiogroup"
      aria-label={title}
      aria-disabled={disabled}
      style={[styles.group, !chips && styles.dots, wraps && styles.wraps, style]}
    >
      {items}
    </View>
  );
  if (!horizontalScroll) return group;
  return (
    <ScrollView horizontal directionalLockEnabled alwaysBounceHorizontal {...horizontalProps}>
      {group}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  dots: { flexWrap: 'wrap', columnGap: px2dp(24) },
  wraps: { flexWrap: 'wrap', borderBottomWidth: px2dp(1), borderBottomColor: color.line_tertiary },
  option: { flexDirection: 'row', alignItems: 'center', paddingVertical: px2dp(12) },
  circle: {
    width: px2dp(16),
    height: px2dp(16),
    marginRight: px2dp(4),
    borderWidth: 1,
    borderRadius: px2dp(8),
    borderColor: color.text_quaternary,
    backgroundColor: color.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circleOn: { borderColor: color.red },
  dot: { width: px2dp(8), height: px2dp(8), borderRadius: px2dp(4), backgroundColor: color.red },
  dim: { opacity: 0.5 },
  chip: {
    width: px2dp(74),
    // Keeps chips apart where three of them fill a form's row.
    maxWidth: '94%',
    paddingVertical: px2dp(4),
    marginVertical: px2dp(4),
    borderRadius: px2dp(12),
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: color.line_tertiary,
  },
  apart: { margin: px2dp(6) },
  chipOn: { borderColor: '#F27961', backgroundColor: color.label_red_s },
  chipText: { fontSize: px2dp(12), textAlign: 'center' },
  chipTextOn: { color: color.label_red_p },
});
