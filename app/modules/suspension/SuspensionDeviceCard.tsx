import { memo } from 'react';
import type { ListSelection } from '@/kit/choosing/listSelection';
import { DeviceGroupCard } from '@/modules/component/deviceGroups/DeviceGroupCard';
import { ModelHead } from '@/modules/component/deviceGroups/ModelHead';
import { operatorRow } from '@/modules/component/order/fulfillment';
import { ServiceDeviceTile } from '@/modules/component/order/ServiceDeviceTile';
import { suspensionNote } from '@/modules/component/order/suspensionNote';
import {
  type DevicesField,
  listedDevices,
  type SuspensionDevice,
  type SuspensionDeviceGroup,
} from './Suspension';

interface SuspensionDeviceCardProps {
  group: SuspensionDeviceGroup;
  listed: DevicesField;
  /** Missing if the devices are only shown. */
  ticks?: ListSelection<SuspensionDevice>;
}

/** The devices of one model, with their existing suspensions. */
export function SuspensionDeviceCard({ group, listed, ticks }: SuspensionDeviceCardProps) {
  const devices = listedDevices([group], listed);
  return (
    <DeviceGroupCard
      name={group.deviceName}
      head={<ModelHead model={group} color="red" />}
      devices={devices}
      device={device => <Tile device={device} />}
      checkbox={ticks?.checkboxFor(devices)}
      checkboxOf={ticks && (device => ticks.checkboxFor([device]))}
    />
  );
}

/** Ticks elsewhere in the list don't render this again. */
const Tile = memo(function Tile({ device }: { device: SuspensionDevice }) {
  const { qrCode, serialNumber, leaseBeginTime } = device;
  return (
    <ServiceDeviceTile
      caption={qrCode ? '二维码ID' : '设备编号'}
      number={qrCode || serialNumber}
      isDedicated={!!qrCode}
      status={{ title: device.suspendedInSpring ? '已提交春节报停' : undefined, color: 'red' }}
      rows={[
        { name: '设备编号：', value: serialNumber, visible: !!qrCode },
        { name: '进场起租时间：', value: leaseBeginTime, visible: !!leaseBeginTime },
        operatorRow(device, !!device.operators?.length),
      ]}
      note={suspensionNote(device.suspensionDevice, '有待处理报停')}
    />
  );
});
