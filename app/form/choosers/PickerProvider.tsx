import { useEffect, useMemo, useRef } from 'react';
import type { Option, OptionFields } from './Option';
import { popupService } from './popupService';
import type { RequestPickerParams } from './RequestPickerModal';

type OnPick = (result: unknown) => void;

export interface TimePickerOptions {
  /** Hours and minutes too. */
  showTime?: boolean;
  /** Nothing but hours and minutes. */
  onlyTime?: boolean;
}

export interface SimplePickerOptions extends OptionFields, Partial<RequestPickerParams> {
  onChange?: OnPick;
  data?: readonly Option[];
  /** Above a flat list. */
  tip?: string;
  /** "multi" for a tree; "custom" for two wheels of which the second one is loaded. */
  type?: string;
}

export type PickerRequest =
  | { kind: 'time'; onPick: OnPick; options: TimePickerOptions }
  | { kind: 'options'; onPick: OnPick; options: SimplePickerOptions };

const service = popupService<PickerRequest>(async () => (await import('./PickerPopups')).PickerPopups);

export const PickerProvider = service.Provider;

/** Opens pickers from anywhere. Nobody is called back once the caller is gone from the screen. */
export function usePicker() {
  const open = service.useOpen();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return useMemo(() => {
    const whileMounted =
      (callback: OnPick = () => undefined): OnPick =>
      result =>
        isMounted.current && callback(result);
    return {
      /** Receives a text such as "2024年03月05日". */
      showTimePicker: (callback?: (text: string) => void, options: TimePickerOptions = {}) =>
        open({ kind: 'time', onPick: whileMounted(callback as OnPick | undefined), options }),
      showSimplePicker: (options: SimplePickerOptions) =>
        open({ kind: 'options', onPick: whileMounted(options.onChange), options }),
    };
  }, [open]);
}
