import { memoize } from 'es-toolkit';
import { Authority } from '@/stores/Authority';
import { ChoosableDevices } from './ChoosableDevices';
import type { LoadedVehicle } from '../records/LogisticsVehicle';
import { type EnterDeviceListParams, countVehicles, devicesOn, useEnterDevices } from './enterDevices';
import { needsCheck } from './listedDevice';
import type { useLabelCheck } from './useLabelCheck';
import { VehicleCard } from './VehicleCard';

const STATUS = 'ALREADY_ARRIVE';

interface EnterDeviceArrivedTabProps {
  apply: EnterDeviceListParams;
  labels: ReturnType<typeof useLabelCheck>;
}

/** Devices that have arrived. Once their labels are checked, the customer can be asked to confirm them. */
export function EnterDeviceArrivedTab({ apply, labels }: EnterDeviceArrivedTabProps) {
  // Ticks don't render this again, so the tiles keep their actions.
  const actionsOf = memoize((vehicle: LoadedVehicle) => labels.actions(STATUS, vehicle));
  return (
    <ChoosableDevices
      request={useEnterDevices(apply, STATUS)}
      devicesOf={devicesOn}
      count={countVehicles}
      card={(vehicle, boxes) => (
        <VehicleCard
          {...boxes}
          vehicle={vehicle}
          status={STATUS}
          actions={actionsOf(vehicle)}
          notice={labels.notice}
        />
      )}
      code={Authority.enterApply.enterConfirmLaunch}
      isLocked={device => needsCheck('enter', device)}
      buttons={chosen => ({
        button: {
          title: '发起进场确认',
          disabled: !chosen.length,
          onPress: () =>
            $navigate('EnterConfirm', {
              ...apply,
              serviceDeviceIds: chosen.map(({ serviceDeviceId }) => serviceDeviceId),
            }),
        },
      })}
    />
  );
}
