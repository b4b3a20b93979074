import { type Ref, useImperativeHandle, useState } from 'react';
import {
  NO_LIMITS,
  type Limits,
  type Moment,
  now,
  parseMoment,
  clampMoment,
  addYears,
} from '@/VyComponent/base/wheel/moment';
import { MomentWheels } from '@/VyComponent/base/wheel/MomentWheels';
import { WheelSheet } from '@/VyComponent/base/wheel/WheelSheet';
import { type DateMode, momentText } from './momentText';

export interface DateTimePickerHandle {
  show: (options: {
    mode: DateMode;
    /** Where the wheels start, if not at the current value. For a time of day, any date will do. */
    hourTypeData?: string;
  }) => void;
}

interface DateTimePickerModalProps {
  ref?: Ref<DateTimePickerHandle>;
  /** The current value. */
  defaultDate?: string | null;
  onConfirm?: (text: string) => void;
  /** "hour" picks a time of day, without a date and without limits. */
  valueType?: string;
  minuteInterval?: number;
  minDate?: string;
  maxDate?: string;
}

const TITLE = { date: '年月日', datetime: '月日时分', time: '时分' };

/** A sheet of wheels for a date, a time or both. */
export function DateTimePickerModal({
  ref,
  defaultDate,
  onConfirm,
  valueType,
  minuteInterval,
  minDate,
  maxDate,
}: DateTimePickerModalProps) {
  const isHour = valueType === 'hour';
  const [visible, setVisible] = useState(false);
  const [mode, setMode] = useState<DateMode>('date');
  /** Where the user has left the wheels. They start there again unless the value (`from`) has changed. */
  const [turned, setTurned] = useState<{ moment: Moment; from: unknown }>({ moment: now(), from: NaN });

  const limitsOf = (shownMode: DateMode): Limits => {
    if (isHour) return NO_LIMITS;
    const range =
      shownMode === 'datetime' ? { min: addYears(now(), -1), max: addYears(now(), 1) } : NO_LIMITS;
    // The default limits include the current value, so that it can be confirmed as it is.
    const present = parseMoment(defaultDate) ?? now();
    return {
      min: parseMoment(minDate) ?? clampMoment(present, { min: NO_LIMITS.min, max: range.min }),
      max: parseMoment(maxDate) ?? clampMoment(present, { min: range.max, max: NO_LIMITS.max }),
    };
  };
  const limits = limitsOf(mode);
  const moment = clampMoment(turned.moment, limits);

  useImperativeHandle(ref, () => ({
    show: ({ mode: next, hourTypeData }) => {
      setMode(next);
      setVisible(true);
      const start = parseMoment(hourTypeData) ?? (turned.from === defaultDate ? turned.moment : undefined);
      setTurned({ moment: start ?? parseMoment(defaultDate) ?? now(), from: defaultDate });
    },
  }));

  return (
    <WheelSheet
      visible={visible}
      title={`选择${TITLE[mode]}`}
      onConfirm={() => onConfirm?.(momentText(moment, isHour ? 'hour' : mode, minuteInterval))}
      onClose={() => setVisible(false)}
    >
      <MomentWheels
        set={mode}
        moment={moment}
        limits={limits}
        minuteInterval={minuteInterval}
        onTurn={next => setTurned({ moment: next, from: defaultDate })}
      />
    </WheelSheet>
  );
}
