import type { SelectAllBarProps } from '@/modules/component/deviceGroups/SelectAllBar';
import { permitted } from '@/stores/permitted';
import type { SiteDevice } from '../records/SiteDevice';

interface ConfirmationSteps {
  remind: () => unknown;
  /** The permission that it takes to bring it in on paper. */
  code: string;
  upload: (chosen: SiteDevice[]) => void;
}

/** The customer confirms devices on their phone, all of them at once, or on paper, those that were chosen. */
export const confirmationButtons =
  ({ remind, code, upload }: ConfirmationSteps) =>
  (chosen: SiteDevice[]): Pick<SelectAllBarProps, 'button' | 'second'> => ({
    button: { title: '提醒客户确认', onPress: () => void remind() },
    second: permitted([
      { code, title: '上传确认单', disabled: !chosen.length, onPress: () => upload(chosen) },
    ])[0],
  });
