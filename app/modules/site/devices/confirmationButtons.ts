import type { SelectAllBarProps } from '@/modules/component/deviceGroups/SelectAllBar';
import { permitted } from '@/stores/permitted';
import type { SiteDevice } from '../records/SiteDevice';

interface ConfirmationSteps {
  remind: () => unknown;
  /** The permission needed to upload a confirmation on paper. */
  code: string;
  upload: (chosen: SiteDevice[]) => void;
}

/** The buttons that get the customer's confirmation: by phone for all devices, on paper for the ticked ones. */
export const confirmationButtons =
  ({ remind, code, upload }: ConfirmationSteps) =>
  (chosen: SiteDevice[]): Pick<SelectAllBarProps, 'button' | 'second'> => ({
    button: { title: '提醒客户确认', onPress: () => void remind() },
    second: permitted([
      { code, title: '上传确认单', disabled: !chosen.length, onPress: () => upload(chosen) },
    ])[0],
  });
