import type { OwnWidgetProps } from '@/form/fields';
import { ChosenRow } from '@/form/ChosenRow';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { pagePath } from '@/services/webPages/pageAddress';
import type { Direction } from '../direction';
import type { DeviceFeeEntry } from '../records/DeviceFeeEntry';
import { FEE_KINDS, feesText } from './feesText';

declare module '@/services/events' {
  interface AppEvents {
    /** What was entered on the fee page of a device; its own entry stands first. */
    H5_PERFORMANCE_FEE_BACK: { feeItemList?: DeviceFeeEntry[] };
  }
}

/** What is charged for a device besides its rent. It is entered on a page of the admin web site. */
const feesFor = (direction: Direction) =>
  function DeviceFees({ title, value, form, onChange }: OwnWidgetProps<DeviceFeeEntry[]>) {
    const { serviceDeviceId } = form.submitted.device as { serviceDeviceId: string };
    useDeviceEvent('H5_PERFORMANCE_FEE_BACK', ({ feeItemList = [] }) => {
      if (String(feeItemList[0]?.serviceDeviceId) === String(serviceDeviceId)) onChange?.(feeItemList);
    });
    const open = () =>
      $push('CustomWebView', {
        uri: pagePath`/fee/create/${serviceDeviceId}?type=${direction}`,
        feeItemList: value ?? undefined,
      });
    const text = value ? feesText(direction, value) : '';
    return <ChosenRow title={title} text={text} placeholder="未添加费用项" onPress={open} />;
  };

const fieldFor = (direction: Direction) =>
  ({
    title: FEE_KINDS[direction].title,
    valueType: 'own',
    content: feesFor(direction),
    beside: true,
  }) as const;

export const FEE_FIELDS = { enter: fieldFor('enter'), exit: fieldFor('exit') };
