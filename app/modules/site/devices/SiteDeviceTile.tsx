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
  /** What can be done with it, a button each. */
  actions?: readonly Action<SiteDevice>[];
  /** Under the buttons. */
  children?: ReactNode;
}

/** A device in a list of those that come to a site or leave it. */
export const SiteDeviceTile = observer(function SiteDeviceTile({
  device,
  direction,
  actions = [],
  children,
}: SiteDeviceTileProps) {
  const { isChecked, rows } = LISTED_DEVICE[direction];
  return (
    <ServiceDeviceTile
      number={device.serialNumber}
      isDedicated={!!device.qrCode}
      isChecked={isChecked(device)}
      status={{ title: device.statusDesc, color: stateColor(device.status) }}
      tags={device.deviceLeasingTags}
      rows={rows(device)}
      note={isUnderReview(device) && PAPER_IN_REVIEW}
      onPress={() => $navigate('FulfillmentDetail', { serviceDeviceId: device.serviceDeviceId })}
      buttons={menuOf(actions, device)}
    >
      {children}
    </ServiceDeviceTile>
  );
});
