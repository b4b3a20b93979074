import type { ReactNode } from 'react';
import { DeviceGroupCard } from '@/modules/component/deviceGroups/DeviceGroupCard';
import type { CheckboxState } from '@/modules/component/deviceGroups/listSelection';
import type { Action } from '@/kit/screen/Action';
import type { SiteDevice } from '../records/SiteDevice';
import type { LoadedVehicle } from '../records/LogisticsVehicle';
import { SiteDeviceTile } from './SiteDeviceTile';
import { VehicleHead, VehicleTime } from './VehicleHead';

interface VehicleCardProps {
  vehicle: LoadedVehicle;
  /** What all its devices have in common. */
  status?: string;
  /** Without it there is nothing to choose. */
  checkbox?: CheckboxState;
  checkboxOf?: (device: SiteDevice) => CheckboxState;
  /** What can be done with a device. */
  actions?: readonly Action<SiteDevice>[];
  /** What to know about a device before it can be chosen. */
  notice?: (device: SiteDevice) => ReactNode;
  /** At the foot of the card. */
  children?: ReactNode;
}

/** A vehicle on its way to a site, or there, with the devices that it brings. */
export const VehicleCard = ({ vehicle, status, actions, notice, ...group }: VehicleCardProps) => (
  <DeviceGroupCard
    {...group}
    name={vehicle.transportNumber}
    above={<VehicleTime vehicle={vehicle} status={status} />}
    head={<VehicleHead vehicle={vehicle} />}
    devices={vehicle.serviceDevices}
    device={device => (
      <SiteDeviceTile direction="enter" device={device} actions={actions}>
        {notice?.(device)}
      </SiteDeviceTile>
    )}
  />
);
