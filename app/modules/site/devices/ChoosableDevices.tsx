import type { ReactNode } from 'react';
import type { CheckboxState } from '@/kit/choosing/listSelection';
import { useListSelection } from '@/kit/choosing/useListSelection';
import { SelectAllBar, type SelectAllBarProps } from '@/modules/component/deviceGroups/SelectAllBar';
import type { SiteDevice } from '../records/SiteDevice';
import { userStore } from '@/stores/userStore';
import { GroupedDevices, type GroupedDevicesProps } from './GroupedDevices';

/** The checkboxes of a card: `checkbox` ticks the whole card, `checkboxOf` a single device. */
interface Boxes {
  checkbox?: CheckboxState;
  checkboxOf: (device: SiteDevice) => CheckboxState;
}

interface ChoosableDevicesProps<Group> extends Pick<GroupedDevicesProps<Group>, 'request' | 'count'> {
  devicesOf: (groups: readonly Group[]) => SiteDevice[];
  card: (group: Group, boxes: Boxes) => ReactNode;
  /** The permission needed to tick devices. */
  code: string;
  isLocked?: (device: SiteDevice) => boolean;
  /** The buttons for the ticked devices. */
  buttons: (chosen: SiteDevice[]) => Pick<SelectAllBarProps, 'button' | 'second'>;
}

/** Devices in the same state, with checkboxes and the buttons that take the ticked ones to the next state. */
export function ChoosableDevices<Group>({
  request,
  count,
  devicesOf,
  card,
  code,
  isLocked,
  buttons,
}: ChoosableDevicesProps<Group>) {
  const devices = request.data && devicesOf(request.data);
  const { chosen, checkboxFor } = useListSelection({
    items: devices,
    idOf: ({ serviceDeviceId }) => serviceDeviceId,
    isLocked,
  });
  const canChoose = userStore.checkAuthority(code);
  return (
    <GroupedDevices
      request={request}
      count={count}
      card={group =>
        card(group, {
          checkbox: canChoose ? checkboxFor(devicesOf([group])) : undefined,
          checkboxOf: device => checkboxFor([device]),
        })
      }
      bar={
        canChoose && (
          <SelectAllBar checkbox={checkboxFor(devices ?? [])} count={chosen.length} {...buttons(chosen)} />
        )
      }
    />
  );
}
