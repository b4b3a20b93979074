import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface Tag {
  name?: string;
  label?: string;
  value: unknown;
}

interface RadioTagGroupProps<Item extends Tag> {
  /** `reset()` puts the choice back to the default. */
  ref?: Ref<{ reset: () => void }>;
  title: string;
  data: readonly Item[];
  defaultValue?: readonly Item[];
  /** False lets the user undo the choice by pressing the chosen tag again. */
  disableCancel?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Receives the chosen item, or an empty object if the choice was undone. */
  onChange?: (item: Item | Record<string, never>) => void;
}

/** A titled row of tags of which one can be chosen. */
export function RadioTagGroup<Item extends Tag>({
  ref,
  title,
  data,
  defaultValue = [],
  disableCancel = true,
  disabled = false,
  style,
  onChange,
}: RadioTagGroupProps<Item>) {
  const [chosen, setChosen] = useState(defaultValue);
  useImperativeHandle(ref, () => ({ reset: () => setChosen(defaultValue) }));

  return (
    <View style={style}>
      <VyText style={styles.title}>{title}</VyText>
      <View accessibilityRole="radiogroup" style={styles.tags}>
        {data.map((item, index) => {
          const on = chosen.some(({ value }) => value === item.value);
          const press = () => {
            const cancelled = on && !disableCancel;
            setChosen(cancelled ? [] : [item]);
            onChange?.(cancelled ? {} : item);
          };
          return (
            <VyTouch
              key={index}
              accessibilityRole="radio"
              aria-checked={on}
              disabled={disabled}
              style={[styles.tag, on && styles.on]}
              onPress={press}
            >
              <VyText selectable={false} style={[styles.text, on && styles.textOn]}>
                {item.name ?? item.label}
              </VyText>
            </VyTouch>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: px2dp(8), fontWeight: '500', fontSize: FontSize.fs_13 },
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  tag: {
    height: px2dp(32),
    marginRight: px2dp(8),
    marginBottom: px2dp(18),
    paddingHorizontal: px2dp(20),
    justifyContent: 'center',
    borderRadius: px2dp(16),
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: color.line_tertiary,
  },
  on: { borderColor: color.red, backgroundColor: color.white },
  text: { fontSize: FontSize.fs_13 },
  textOn: { color: color.red },
});
