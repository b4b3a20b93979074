import { type Ref, useImperativeHandle, useState } from 'react';
import { columnsOf, type WheelSet } from './wheel/columns';
import { type Limits, now, clampMoment } from './wheel/moment';
import { MomentWheels } from './wheel/MomentWheels';
import { WheelSheet } from './wheel/WheelSheet';

interface VyCalendarHandle {
  show: () => void;
}

interface VyCalendarProps {
  ref?: Ref<VyCalendarHandle>;
  startYear: number;
  endYear: number;
  /** Adds wheels for hour and minute. */
  showTime?: boolean;
  /** Shows only hour and minute. */
  onlyTime?: boolean;
  /** Receives the chosen labels, such as "2024年", "3月", "5日". */
  onConfirm: (labels: string[]) => void;
}

/**
 * A date or time picker with wheels. It is opened through its ref and reports the chosen labels.
 * @deprecated Use a field of the type `date`, or `DateTimePickerModal` outside forms.
 */
export function VyCalendar({ ref, startYear, endYear, showTime, onlyTime, onConfirm }: VyCalendarProps) {
  const limits: Limits = { min: [startYear, 1, 1, 0, 0, 0], max: [endYear, 12, 31, 23, 59, 59] };
  const set: WheelSet = onlyTime ? 'time' : showTime ? 'fullDatetime' : 'date';
  const [visible, setVisible] = useState(false);
  const [moment, setMoment] = useState(() => clampMoment(now(), limits));
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }), []);

  const confirm = () =>
    onConfirm(columnsOf(set, moment, limits).map(({ labels, index }) => labels[index] ?? ''));

  return (
    <WheelSheet
      visible={visible}
      title={onlyTime ? '选择时间' : '选择日期'}
      onConfirm={confirm}
      onClose={() => setVisible(false)}
    >
      <MomentWheels set={set} moment={moment} limits={limits} onTurn={setMoment} />
    </WheelSheet>
  );
}
