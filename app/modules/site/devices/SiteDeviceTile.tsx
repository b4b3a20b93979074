import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { PAPER_IN_REVIEW } from '@/modules/component/order/fulfillment';
import { ServiceDeviceTile } from '@/modules/component/order/ServiceDeviceTile';
import { type Action, menuOf } from '@/kit/screen/Action';
import type { Direction } from '../direction';
import type { SiteDevice } from '../records/SiteDevice';
import { isUnderReview, LISTED_DEVICE, stateColor } from './listedDevice';

interface SiteDeviceTileProps {
  device: SiteDevice;
  direction: Direction;
  /** The actions of the device, shown as buttons. */
  actions?: readonly Action<SiteDevice>[];
  /** Says why the device can't be ticked yet. */
  notice?: (device: SiteDevice) => ReactNode;
}

/** A device in the lists of an entry or an exit. Ticks elsewhere in the list don't render it again. */
export const SiteDeviceTile = observer(function SiteDeviceTile({
  device,
  direction,
  actions = [],
  notice,
}: SiteDeviceTileProps) {
  const { isChecked, rows } = LISTED_DEVICE[direction];
  return (
    <ServiceDeviceTile
      number={device.serialNumber}
      isDedicated={!!device.qrCode}
      isChecked={isChecked(device)}
      status={{ title: device.statusDesc, color: stateColor(device.status) }}
      // At an exit, the heading of the group already shows the tags.
      tags={direction === 'enter' ? device.deviceLeasingTags : undefined}
      rows={rows(device)}
      note={isUnderReview(device) && PAPER_IN_REVIEW}
      onPress={() => $navigate('FulfillmentDetail', { serviceDeviceId: device.serviceDeviceId })}
      buttons={menuOf(actions, device)}
    >
      {notice?.(device)}
    </ServiceDeviceTile>
  );
});
