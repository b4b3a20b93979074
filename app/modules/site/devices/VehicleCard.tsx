import type { ReactNode } from 'react';
import type { CheckboxState } from '@/kit/choosing/listSelection';
import { DeviceGroupCard } from '@/modules/component/deviceGroups/DeviceGroupCard';
import type { Action } from '@/kit/screen/Action';
import type { SiteDevice } from '../records/SiteDevice';
import type { LoadedVehicle } from '../records/LogisticsVehicle';
import { SiteDeviceTile } from './SiteDeviceTile';
import { VehicleHead, VehicleTime } from './VehicleHead';

interface VehicleCardProps {
  vehicle: LoadedVehicle;
  /** The state of all its devices, if they have the same one. */
  status?: string;
  /** The checkbox for all devices of the card. Without it, none of them can be ticked. */
  checkbox?: CheckboxState;
  checkboxOf?: (device: SiteDevice) => CheckboxState;
  /** The buttons of a device. */
  actions?: readonly Action<SiteDevice>[];
  /** Says why a device can't be ticked yet. */
  notice?: (device: SiteDevice) => ReactNode;
  /** Shown at the bottom of the card. */
  children?: ReactNode;
}

/** A vehicle that is on its way to a site or has arrived, with its devices. */
export const VehicleCard = ({ vehicle, status, actions, notice, ...group }: VehicleCardProps) => (
  <DeviceGroupCard
    {...group}
    name={vehicle.transportNumber}
    above={<VehicleTime vehicle={vehicle} status={status} />}
    head={<VehicleHead vehicle={vehicle} />}
    devices={vehicle.serviceDevices}
    device={device => <SiteDeviceTile direction="enter" device={device} actions={actions} notice={notice} />}
  />
);
