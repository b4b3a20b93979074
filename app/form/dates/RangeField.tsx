import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { type DateTimePickerHandle, DateTimePickerModal } from './DateTimePickerModal';

export interface TimeRangeValue {
  startTime?: string;
  endTime?: string;
}

export type RangeSide = keyof TimeRangeValue;

interface RangeFieldProps {
  title?: string;
  value: TimeRangeValue;
  /** Times of day as "HH:mm", or days as "YYYY-MM-DD". */
  of: 'time' | 'date';
  minuteInterval?: number;
  disabled?: boolean;
  onPick: (side: RangeSide, picked: string) => void;
}

/** A start and an end in one row, each picked on wheels. */
export function RangeField({ title = '', value, of, minuteInterval, disabled, onPick }: RangeFieldProps) {
  const picker = useRef<DateTimePickerHandle>(null);
  const side = useRef<RangeSide>('startTime');

  const half = (which: RangeSide, placeholder: string) => (
    <VyTouch
      style={styles.half}
      accessibilityLabel={`${title}${which === 'startTime' ? '开始' : '结束'}，${value[which] ?? placeholder}`}
      disabled={disabled}
      onPress={() => {
        side.current = which;
        const time = value[which] ?? '';
        picker.current?.show({ mode: of, hourTypeData: of === 'time' ? `2000/10/10 ${time}` : time });
      }}
    >
      <VyText style={[styles.text, (disabled || !value[which]) && styles.empty]} selectable={false}>
        {value[which] ?? placeholder}
      </VyText>
    </VyTouch>
  );

  return (
    <View style={styles.row}>
      {half('startTime', '选择开始时间')}
      <VyText>至</VyText>
      {half('endTime', '选择结束时间')}
      <DateTimePickerModal
        ref={picker}
        valueType={of === 'time' ? 'hour' : undefined}
        minuteInterval={minuteInterval}
        onConfirm={text => onPick(side.current, text)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, paddingVertical: 12 },
  text: { textAlign: 'center' },
  empty: { color: color.text_quaternary },
});
