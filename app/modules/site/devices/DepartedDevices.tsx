import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { useTicks } from '@/modules/component/deviceGroups/useTicks';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import { confirmArrival } from './confirmArrival';
import { GroupedDevices } from './GroupedDevices';
import { type ApplyOfDevices, countVehicles, devicesOn, useEnterDevices } from './enterDevices';
import { VehicleCard } from './VehicleCard';

const STATUS = 'ALREADY_DEPART';

/** Vehicles under way. Whoever is on the site says when they have come. */
export function DepartedDevices({ apply }: { apply: ApplyOfDevices }) {
  const request = useEnterDevices(apply, STATUS);
  const vehicles = request.data ?? [];
  const { chosen, boxOver } = useTicks({ items: request.data, idOf: ({ logisticsId }) => logisticsId });
  const canChoose = userStore.checkAuthority(Authority.enterApply.enterDeviceArrive);
  return (
    <GroupedDevices
      request={request}
      count={countVehicles}
      card={vehicle => (
        <VehicleCard vehicle={vehicle} status={STATUS} box={canChoose ? boxOver([vehicle]) : undefined} />
      )}
      bar={
        canChoose && (
          <SelectAllBar
            box={boxOver(vehicles)}
            count={devicesOn(chosen).length}
            button={{ title: '确认到达', disabled: !chosen.length, onPress: () => confirmArrival(chosen) }}
          />
        )
      }
    />
  );
}
