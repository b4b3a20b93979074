import type { ReactNode } from 'react';
import { DeviceGroupCard } from '@/modules/component/deviceGroups/DeviceGroupCard';
import { ModelHead } from '@/modules/component/deviceGroups/ModelHead';
import type { CheckboxState } from '@/modules/component/deviceGroups/listSelection';
import type { Action } from '@/kit/screen/Action';
import type { DeviceGroup, SiteDevice } from '../records/SiteDevice';
import { SiteDeviceTile } from './SiteDeviceTile';

interface ModelCardProps {
  group: DeviceGroup;
  /** Without it there is nothing to choose. */
  checkbox?: CheckboxState;
  checkboxOf?: (device: SiteDevice) => CheckboxState;
  /** What can be done with a device. */
  actions?: readonly Action<SiteDevice>[];
  /** What to know about a device before it can be chosen. */
  notice?: (device: SiteDevice) => ReactNode;
}

/** Devices of one kind on their way off a site. */
export const ModelCard = ({ group, actions, notice, ...boxes }: ModelCardProps) => (
  <DeviceGroupCard
    {...boxes}
    name={group.deviceName}
    head={<ModelHead model={group} />}
    devices={group.devices}
    device={device => (
      // Its group has the tags.
      <SiteDeviceTile direction="exit" device={{ ...device, deviceLeasingTags: [] }} actions={actions}>
        {notice?.(device)}
      </SiteDeviceTile>
    )}
  />
);
