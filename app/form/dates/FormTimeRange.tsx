import type { WidgetProps } from '../fields';
import { RangeField, type TimeRangeValue } from './RangeField';

interface FormTimeRangeProps extends WidgetProps<TimeRangeValue> {
  minuteInterval?: number;
}

/** Two times of day. The end may be before the start, as work may go on past midnight. */
export function FormTimeRange({ title, value, minuteInterval, disabled, onChange }: FormTimeRangeProps) {
  const range = value ?? {};
  return (
    <RangeField
      title={title}
      of="time"
      value={range}
      minuteInterval={minuteInterval}
      disabled={disabled}
      onPick={(side, time) => onChange?.({ ...range, [side]: time })}
    />
  );
}
