import { useStateFrom } from '../choosers/useStateFrom';
import { RangeField, type TimeRangeValue } from './RangeField';

interface DateRangeFieldProps {
  data?: TimeRangeValue;
  onStartTimeChange?: (change: TimeRangeValue) => void;
  onEndTimeChange?: (change: TimeRangeValue) => void;
  /** Called after the two callbacks above, with both days. */
  onChange?: (range: TimeRangeValue) => void;
}

const REFUSED = { startTime: '开始日期不能大于结束日期', endTime: '结束日期不能小于开始日期' };

/** A start and an end date, in that order. A picked date shows at once, even if the parent doesn't pass it back. */
export function DateRangeField({
  data = {},
  onStartTimeChange,
  onEndTimeChange,
  onChange,
}: DateRangeFieldProps) {
  const [shown, setShown] = useStateFrom(data, range => range);
  return (
    <RangeField
      of="date"
      value={shown}
      onPick={(side, day) => {
        const range = { ...shown, [side]: day };
        // Dates in the format YYYY-MM-DD can be compared as texts.
        if (range.startTime && range.endTime && range.startTime > range.endTime) {
          $toast(REFUSED[side]);
          return;
        }
        setShown(range);
        const report = side === 'startTime' ? onStartTimeChange : onEndTimeChange;
        report?.({ [side]: day });
        onChange?.(range);
      }}
    />
  );
}
