import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { useRef } from 'react';
import { type DateTimePickerHandle, DateTimePickerModal } from '@/form/dates/DateTimePickerModal';
import { Icons } from './icons/Icons';
import { Picker, type PickerProps } from './Picker';

dayjs.extend(customParseFormat);

interface DatePickerProps extends Omit<PickerProps, 'value' | 'onChange' | 'onPress'> {
  value?: string;
  onChange: (text: string) => void;
  /** The format of `value` and of the reported text. */
  format?: string;
  mode?: 'date' | 'time';
  /** Where the wheels start while nothing is picked. */
  defaultDate?: dayjs.ConfigType;
  /** The latest date on offer. */
  beforeDate?: dayjs.ConfigType;
  /** The earliest date on offer. */
  afterDate?: dayjs.ConfigType;
  minuteInterval?: number;
}

const plain = (date?: dayjs.ConfigType) => (date ? dayjs(date).format('YYYY-MM-DD HH:mm:ss') : undefined);

/**
 * A field for a date or a time of day. Its value is a text in the given format.
 * @deprecated Use a field of the type `date`, or `DateTimePickerModal` outside forms.
 */
export function DatePicker({
  value = '',
  onChange,
  format = 'YYYY-MM-DD',
  mode = 'date',
  defaultDate,
  beforeDate,
  afterDate,
  minuteInterval,
  ...picker
}: DatePickerProps) {
  const wheels = useRef<DateTimePickerHandle>(null);
  const parsed = dayjs(value, format);
  // A time after the date is ignored. But dayjs reads 31 February as a day in March, which must not count as picked.
  const picked = parsed.isValid() && value.startsWith(parsed.format(format)) ? parsed : undefined;
  return (
    <>
      <Picker
        iconSource={mode === 'time' ? Icons.time : Icons.calendar}
        {...picker}
        value={{ label: picked?.format(format) }}
        onChange={() => onChange('')}
        // While nothing is picked, the wheels open where the user left them.
        onPress={() => wheels.current?.show({ mode, hourTypeData: plain(picked) })}
      />
      <DateTimePickerModal
        ref={wheels}
        defaultDate={plain(picked ?? defaultDate)}
        maxDate={plain(beforeDate)}
        minDate={plain(afterDate)}
        minuteInterval={minuteInterval}
        onConfirm={text => onChange(dayjs(text).format(format))}
      />
    </>
  );
}
