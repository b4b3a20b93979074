import { useState } from 'react';
import { color } from './theme';
import { dayText, type Moment, now, parseMoment, clampMoment } from './wheel/moment';
import { MomentWheels } from './wheel/MomentWheels';
import { WheelSheet } from './wheel/WheelSheet';

interface VyDatePickerProps {
  visible: boolean;
  /** Receives "YYYY-MM-DD". */
  onConfirm?: (date: string) => void;
  onClose: () => void;
  minDate?: string;
  maxDate?: string;
  defaultDate?: string;
}

/**
 * A date picker in a bottom sheet.
 * @deprecated Use a field of the type `date`, or `DateTimePickerModal` outside forms.
 */
export function VyDatePicker({
  visible,
  onConfirm,
  onClose,
  minDate = '2001-01-01',
  maxDate = '2030-12-20',
  defaultDate,
}: VyDatePickerProps) {
  const limits = { min: parseMoment(minDate) ?? now(), max: parseMoment(maxDate) ?? now() };
  /** The date chosen on the wheels since the sheet opened. */
  const [chosenDate, setChosenDate] = useState<Moment>();
  const shown = clampMoment(chosenDate ?? parseMoment(defaultDate) ?? now(), limits);
  return (
    <WheelSheet
      visible={visible}
      title="日期选择"
      cancelText="关闭"
      confirmText="确认"
      confirmColor={color.red}
      onConfirm={() => onConfirm?.(dayText(shown))}
      onClose={() => {
        setChosenDate(undefined);
        onClose();
      }}
    >
      <MomentWheels set="date" moment={shown} limits={limits} onTurn={setChosenDate} />
    </WheelSheet>
  );
}
