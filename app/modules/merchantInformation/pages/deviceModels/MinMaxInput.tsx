import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyInput } from '@/VyComponent/base/VyInput';
import { VyText } from '@/VyComponent/base/VyText';
import { type Range, correctRange } from './range';

interface MinMaxInputProps {
  title?: string;
  unit?: string;
  value: Range;
  leftPlaceholder?: string;
  rightPlaceholder?: string;
  onChange: (range: Range) => void;
}

/** Two inputs for the minimum and the maximum of a range. */
export function MinMaxInput({
  title,
  unit,
  value,
  leftPlaceholder = '最小值',
  rightPlaceholder = '最大值',
  onChange,
}: MinMaxInputProps) {
  const input = (end: keyof Range, placeholder: string) => (
    <View style={styles.pill}>
      <VyInput
        value={value[end]}
        placeholder={placeholder}
        accessibilityLabel={`${title ?? ''}${placeholder}`}
        keyboardType="numeric"
        maxLength={9}
        style={styles.input}
        onChangeText={text => onChange({ ...value, [end]: text })}
        onBlur={() => onChange(correctRange(value, end))}
      />
      {!!unit && <VyText style={styles.unit}>{unit}</VyText>}
    </View>
  );
  return (
    <View>
      {!!title && <VyText style={styles.title}>{title}</VyText>}
      <View style={styles.row}>
        {input('start', leftPlaceholder)}
        <VyText>-</VyText>
        {input('end', rightPlaceholder)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: px2dp(16), marginBottom: px2dp(12), fontWeight: '500', fontSize: FontSize.fs_13 },
  row: { flexDirection: 'row', alignItems: 'center', gap: px2dp(8) },
  pill: {
    flex: 1,
    height: px2dp(32),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: px2dp(12),
    borderRadius: px2dp(16),
    backgroundColor: color.line_tertiary,
  },
  input: { flex: 1, height: '100%', backgroundColor: 'transparent', paddingHorizontal: 0 },
  unit: { fontSize: FontSize.fs_13 },
});
