import type { CustomWidgetProps } from '@/form/fields';
import { ChosenRow } from '@/form/ChosenRow';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { pagePath } from '@/services/webPages/pageAddress';
import type { Direction } from '../direction';
import type { DeviceFeeEntry } from '../records/DeviceFeeEntry';
import { FEE_KINDS, feesText } from './feesText';

declare module '@/services/events' {
  interface AppEvents {
    /** The fees that were entered on the web page. The first entry says which device they are for. */
    H5_PERFORMANCE_FEE_BACK: { feeItemList?: DeviceFeeEntry[] };
  }
}

/** The fees of a device besides its rent. Users enter them on a page of the admin web site. */
const feesFor = (direction: Direction) =>
  function DeviceFees({ title, value, form, onChange }: CustomWidgetProps<DeviceFeeEntry[]>) {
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
    valueType: 'custom',
    content: feesFor(direction),
    beside: true,
  }) as const;

export const FEE_FIELDS = { enter: fieldFor('enter'), exit: fieldFor('exit') };
