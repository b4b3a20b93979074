import { useEffect, useMemo, useRef } from 'react';
import type { Option, OptionFields } from './Option';
import { popupService } from './popupService';
import type { RequestPickerParams } from './RequestPickerModal';

type OnPick = (result: unknown) => void;

export interface TimePickerOptions {
  /** Picks a date with a time. */
  showTime?: boolean;
  /** Picks only a time, without a date. */
  onlyTime?: boolean;
}

export interface SimplePickerOptions extends OptionFields, Partial<RequestPickerParams> {
  onChange?: OnPick;
  data?: readonly Option[];
  /** Shown above the options, but not above a tree. */
  tip?: string;
  /** "multi" for a tree; "custom" for two wheels, of which the second one is loaded for each entry of the first. */
  type?: string;
}

export type PickerRequest =
  | { kind: 'time'; onPick: OnPick; options: TimePickerOptions }
  | { kind: 'options'; onPick: OnPick; options: SimplePickerOptions };

const service = popupService<PickerRequest>(async () => (await import('./PickerPopups')).PickerPopups);

export const PickerProvider = service.Provider;

/** Opens pickers from anywhere. The callback isn't called if the caller has unmounted by then. */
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
      /**
       * Receives a text such as "2024年03月05日".
       * @deprecated Use `DateTimePickerModal`.
       */
      showTimePicker: (callback?: (text: string) => void, options: TimePickerOptions = {}) =>
        open({ kind: 'time', onPick: whileMounted(callback as OnPick | undefined), options }),
      showSimplePicker: (options: SimplePickerOptions) =>
        open({ kind: 'options', onPick: whileMounted(options.onChange), options }),
    };
  }, [open]);
}
