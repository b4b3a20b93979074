import { useRef } from 'react';
import { type DateTimePickerHandle, DateTimePickerModal } from './DateTimePickerModal';
import { MomentRow, type MomentRowProps } from './MomentRow';

interface FormDateProps extends MomentRowProps {
  /** "hour" makes it a time of day. */
  valueType?: string;
  /** Picks a date with a time. */
  showTime?: boolean;
  onlyTime?: boolean;
  minDate?: string;
  maxDate?: string;
  minuteInterval?: number;
}

/** A date, a date with time, or a time of day, picked on wheels. */
export function FormDate({
  valueType,
  showTime = false,
  onlyTime = false,
  minDate,
  maxDate,
  minuteInterval,
  ...row
}: FormDateProps) {
  const { value, onChange } = row;
  const picker = useRef<DateTimePickerHandle>(null);
  const isHour = valueType === 'hour';
  return (
    <>
      <MomentRow
        {...row}
        onPress={() =>
          picker.current?.show({
            mode: onlyTime || isHour ? 'time' : showTime ? 'datetime' : 'date',
            hourTypeData: isHour ? `2000/10/10 ${value ?? ''}` : undefined,
          })
        }
      />
      <DateTimePickerModal
        ref={picker}
        defaultDate={value}
        valueType={valueType}
        minDate={minDate}
        maxDate={maxDate}
        minuteInterval={minuteInterval}
        onConfirm={text => onChange?.(text)}
      />
    </>
  );
}
