import { useEffect, useRef } from 'react';
import { VyCalendar } from '@/VyComponent/base/VyCalendar';
import { OptionSelectModal } from './OptionSelectModal';
import type { PickerRequest } from './PickerProvider';
import { RequestPickerModal } from './RequestPickerModal';
import type { SheetHandle } from './usePopup';

const YEARS = { startYear: 2000, endYear: 2030 };

/** 2024年3月5日 becomes 2024年03月05日, so that such texts can be compared. */
const padNumbers = (text: string) => text.replace(/\d+/g, number => number.padStart(2, '0'));

export function PickerPopups({ request }: { request: PickerRequest }) {
  const popup = useRef<SheetHandle>(null);
  useEffect(() => popup.current?.show(), [request]);

  const { kind, onPick } = request;
  if (kind === 'time') {
    const { showTime, onlyTime } = request.options;
    return (
      <VyCalendar
        key={onlyTime ? 'time' : showTime ? 'datetime' : 'date'}
        {...YEARS}
        ref={popup}
        showTime={showTime}
        onlyTime={onlyTime}
        onConfirm={labels => onPick(padNumbers(labels.join('')))}
      />
    );
  }
  const { itemKey = 'label', ...options } = request.options;
  if (options.type === 'custom') {
    return <RequestPickerModal {...options} ref={popup} itemKey={itemKey} submit={onPick} />;
  }
  return <OptionSelectModal {...options} ref={popup} itemKey={itemKey} onPress={onPick} />;
}
