import type { ReactNode } from 'react';
import { SelectAllBar, type SelectAllBarProps } from '@/modules/component/deviceGroups/SelectAllBar';
import type { CheckboxState } from '@/modules/component/deviceGroups/listSelection';
import { useListSelection } from '@/modules/component/deviceGroups/useListSelection';
import type { SiteDevice } from '../records/SiteDevice';
import { userStore } from '@/stores/userStore';
import { GroupedDevices, type GroupedDevicesProps } from './GroupedDevices';

/** What a card draws beside its devices and itself. */
interface Boxes {
  checkbox?: CheckboxState;
  checkboxOf: (device: SiteDevice) => CheckboxState;
}

interface ChoosableDevicesProps<Group> extends Pick<GroupedDevicesProps<Group>, 'request' | 'count'> {
  devicesOf: (groups: readonly Group[]) => SiteDevice[];
  card: (group: Group, boxes: Boxes) => ReactNode;
  /** The permission that it takes to choose. */
  code: string;
  isLocked?: (device: SiteDevice) => boolean;
  /** What can be done with those that are chosen. */
  buttons: (chosen: SiteDevice[]) => Pick<SelectAllBarProps, 'button' | 'second'>;
}

/** Devices that are equally far, and what takes some of them further. */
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
