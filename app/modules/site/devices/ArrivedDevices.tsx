import { pick } from 'es-toolkit';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { useTicks } from '@/modules/component/deviceGroups/useTicks';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import { GroupedDevices } from './GroupedDevices';
import { type ApplyOfDevices, countVehicles, devicesOn, useEnterDevices } from './enterDevices';
import { needsCheck } from './listedDevice';
import type { useLabelCheck } from './useLabelCheck';
import { VehicleCard } from './VehicleCard';

const STATUS = 'ALREADY_ARRIVE';

interface ArrivedDevicesProps {
  apply: ApplyOfDevices;
  labels: ReturnType<typeof useLabelCheck>;
}

/** Devices on the site. Once they are checked the customer is asked to confirm them. */
export function ArrivedDevices({ apply, labels }: ArrivedDevicesProps) {
  const request = useEnterDevices(apply, STATUS);
  const vehicles = request.data ?? [];
  const { chosen, boxOver } = useTicks({
    items: request.data && devicesOn(request.data),
    idOf: ({ serviceDeviceId }) => serviceDeviceId,
    isLocked: device => needsCheck('enter', device),
  });
  const canChoose = userStore.checkAuthority(Authority.enterApply.enterConfirmLaunch);

  const launch = () =>
    $navigate('EnterConfirm', {
      ...pick(apply, ['enterApplyId', 'customerName', 'projectName', 'projectAddr', 'preEntryTime']),
      serviceDeviceIds: chosen.map(({ serviceDeviceId }) => serviceDeviceId),
      deviceAccount: chosen.length,
    });

  return (
    <GroupedDevices
      request={request}
      count={countVehicles}
      card={vehicle => (
        <VehicleCard
          vehicle={vehicle}
          status={STATUS}
          actions={labels.actions(STATUS, vehicle)}
          notice={labels.notice}
          box={canChoose ? boxOver(vehicle.serviceDevices) : undefined}
          boxOf={device => boxOver([device])}
        />
      )}
      bar={
        canChoose && (
          <SelectAllBar
            box={boxOver(devicesOn(vehicles))}
            count={chosen.length}
            button={{ title: '发起进场确认', disabled: !chosen.length, onPress: launch }}
          />
        )
      }
    />
  );
}
