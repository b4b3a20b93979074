import type { ReactNode } from 'react';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import type { TickBox } from '@/modules/component/deviceGroups/ticks';
import { useTicks } from '@/modules/component/deviceGroups/useTicks';
import type { useRequest } from '@/modules/component/screen/useRequest';
import { userStore } from '@/stores/userStore';
import type { SiteDevice } from '../records/SiteDevice';
import { GroupedDevices } from './GroupedDevices';
import { isUnderReview } from './listedDevice';

interface Boxes {
  box?: TickBox;
  boxOf: (device: SiteDevice) => TickBox;
}

interface UnconfirmedGroupsProps<Group> {
  request: ReturnType<typeof useRequest<Group[]>>;
  devicesOf: (groups: readonly Group[]) => SiteDevice[];
  count: (groups: Group[]) => [number, string][];
  card: (group: Group, boxes: Boxes) => ReactNode;
  /** The permissions that it takes to bring in the customer's word, and to do so on paper. */
  codes: { confirm: string; upload: string };
  remind: (devices: SiteDevice[]) => unknown;
  upload: (chosen: SiteDevice[]) => void;
}

/** Devices that the customer has yet to confirm, on their phone or on paper. */
export function UnconfirmedGroups<Group>({
  request,
  devicesOf,
  count,
  card,
  codes,
  remind,
  upload,
}: UnconfirmedGroupsProps<Group>) {
  const devices = devicesOf(request.data ?? []);
  const { chosen, boxOver } = useTicks({
    items: request.data && devices,
    idOf: ({ serviceDeviceId }) => serviceDeviceId,
    isLocked: isUnderReview,
  });
  const canChoose = userStore.checkAuthority(codes.confirm);
  return (
    <GroupedDevices
      request={request}
      count={count}
      card={group =>
        card(group, {
          box: canChoose ? boxOver(devicesOf([group])) : undefined,
          boxOf: device => boxOver([device]),
        })
      }
      bar={
        canChoose && (
          <SelectAllBar
            box={boxOver(devices)}
            count={chosen.length}
            button={{ title: '提醒客户确认', onPress: () => void remind(devices) }}
            second={
              userStore.checkAuthority(codes.upload)
                ? { title: '上传确认单', disabled: !chosen.length, onPress: () => upload(chosen) }
                : undefined
            }
          />
        )
      }
    />
  );
}
