import type { ReactNode } from 'react';
import type { CheckboxState } from '@/kit/choosing/listSelection';
import { DeviceGroupCard } from '@/modules/component/deviceGroups/DeviceGroupCard';
import { ModelHead } from '@/modules/component/deviceGroups/ModelHead';
import type { Action } from '@/kit/screen/Action';
import type { DeviceGroup, SiteDevice } from '../records/SiteDevice';
import { SiteDeviceTile } from './SiteDeviceTile';

interface ModelCardProps {
  group: DeviceGroup;
  /** The checkbox for all devices of the card. Without it, none of them can be ticked. */
  checkbox?: CheckboxState;
  checkboxOf?: (device: SiteDevice) => CheckboxState;
  /** The buttons of a device. */
  actions?: readonly Action<SiteDevice>[];
  /** Says why a device can't be ticked yet. */
  notice?: (device: SiteDevice) => ReactNode;
}

/** Devices of one model that leave a site. */
export const ModelCard = ({ group, actions, notice, ...boxes }: ModelCardProps) => (
  <DeviceGroupCard
    {...boxes}
    name={group.deviceName}
    head={<ModelHead model={group} />}
    devices={group.devices}
    device={device => <SiteDeviceTile direction="exit" device={device} actions={actions} notice={notice} />}
  />
);
