/*
 * Shows one selection that spans two device groups and a bar below them. The devices of both
 * groups are flattened into one list for useListSelection, and the checkboxFor it returns then
 * serves a single device, a group or the whole list, depending on the array it is handed. The
 * buttons only raise a toast.
 */
import { useListSelection } from '@/kit/choosing/useListSelection';
import { DeviceGroupCard } from '@/modules/component/deviceGroups/DeviceGroupCard';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

const machine = (serialNumber: string, isLocked = false) => ({
  serviceDeviceId: serialNumber,
  serialNumber,
  isLocked,
});

/**
 * The second group has nothing but a locked device, which gives the case of a group without a
 * selectable member.
 */
const groups = [
  { name: '剪叉式高空作业平台 10米', devices: [machine('JC-1001'), machine('JC-1002', true)] },
  { name: '曲臂式高空作业平台 16米', devices: [machine('QB-2001', true)] },
];

const toastOnPress = (title: string) => () => $toast(title);

export function DeviceGroups() {
  const devices = groups.flatMap(group => group.devices);
  const { chosen, checkboxFor } = useListSelection({
    items: devices,
    idOf: device => device.serviceDeviceId,
    isLocked: device => device.isLocked,
  });
  // Disables only the second button; the main one stays pressable with a count of 0.
  const isNone = chosen.length === 0;
  return (
    <Sample wide name="按型号，可多选">
      {groups.map(group => (
        <DeviceGroupCard
          key={group.name}
          name={group.name}
          head={<VyText>{group.name}</VyText>}
          devices={group.devices}
          device={device => <VyText>{device.serialNumber + (device.isLocked ? '（不可选）' : '')}</VyText>}
          checkbox={checkboxFor(group.devices)}
          checkboxOf={device => checkboxFor([device])}
        />
      ))}
      <SelectAllBar
        checkbox={checkboxFor(devices)}
        count={chosen.length}
        second={{ title: '上传确认单', disabled: isNone, onPress: toastOnPress('上传确认单') }}
        button={{ title: '提醒客户确认', onPress: toastOnPress('提醒客户确认') }}
      />
    </Sample>
  );
}
