import { changeTimeShowStr, formatDate } from '@/services/dates';
import { ChosenRow } from '../ChosenRow';
import type { WidgetProps } from '../fields';

export interface MomentRowProps extends WidgetProps<string, string | null> {
  placeholder?: string;
  allowClear?: boolean;
  /** The format in which the value is shown. */
  format?: string;
  /** Shows 01:30 as 1小时30分. */
  showSpecialFormat?: boolean;
  /** Shown before the icon, which is then an arrow. */
  iconText?: string;
  disabledColor?: string;
}

/** Adds a date to a time of day, as it can't be formatted without one. */
const dated = (value: string) => (/^\d+:/.test(value) ? `2000-10-10 ${value}` : value);

/** A picked date or time in its field. */
export function MomentRow({
  title = '',
  value,
  placeholder = '请选择日期',
  allowClear = true,
  format,
  showSpecialFormat = false,
  iconText,
  disabled = false,
  disabledColor,
  onChange,
  onPress,
}: MomentRowProps & { onPress: () => void }) {
  const plain = value && format ? formatDate(dated(value), format) : value;
  return (
    <ChosenRow
      title={title}
      text={(value && showSpecialFormat ? changeTimeShowStr(value) : plain) ?? ''}
      placeholder={placeholder || `请选择${title}`}
      disabled={disabled}
      disabledColor={disabledColor}
      onClear={value && allowClear && !disabled ? () => onChange?.(null) : undefined}
      iconText={iconText}
      icon={iconText ? 'other_icon_arrow_right_black' : 'form_icon_calendar'}
      iconSize={iconText ? 12 : 16}
      onPress={onPress}
    />
  );
}
