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
  /** Of the text. */
  format?: string;
  mode?: 'date' | 'time';
  /** Where the wheels start while nothing is picked. */
  defaultDate?: dayjs.ConfigType;
  /** The latest date on offer. */
  beforeDate?: dayjs.ConfigType;
  /** The earliest one. */
  afterDate?: dayjs.ConfigType;
  minuteInterval?: number;
}

const plain = (date?: dayjs.ConfigType) => (date ? dayjs(date).format('YYYY-MM-DD HH:mm:ss') : undefined);

/** A field for a date, or for a time of day, as text in the owner's format. */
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
  const held = dayjs(value, format);
  // A time behind the day may be passed over, but 31 February would be read as a day in March.
  const picked = held.isValid() && value.startsWith(held.format(format)) ? held : undefined;
  return (
    <>
      <Picker
        iconSource={mode === 'time' ? Icons.time : Icons.calendar}
        {...picker}
        value={{ label: picked?.format(format) }}
        onChange={() => onChange('')}
        // Where the wheels were left counts only while nothing is picked.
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
