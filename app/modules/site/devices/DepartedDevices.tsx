import type { ReactNode } from 'react';
import { useListSelection } from '@/kit/choosing/useListSelection';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import type { useRequest } from '@/kit/screen/useRequest';
import { userStore } from '@/stores/userStore';
import type { LoadedVehicle } from '../records/LogisticsVehicle';
import { type Arrival, confirmArrival } from './confirmArrival';
import { GroupedDevices } from './GroupedDevices';
import type { countVehicles } from './enterDevices';
import { devicesOn } from './enterDevices';
import { VehicleCard } from './VehicleCard';

interface DepartedDevicesProps extends Arrival {
  request: ReturnType<typeof useRequest<LoadedVehicle[]>>;
  count?: typeof countVehicles;
  /** The permission needed to confirm an arrival. */
  code: string;
  /** Shown at the bottom of a vehicle's card. */
  foot?: (vehicle: LoadedVehicle) => ReactNode;
}

/** Vehicles on their way to a site. Users confirm their arrival here. */
export function DepartedDevices({ request, count, code, foot, ...arrival }: DepartedDevicesProps) {
  const vehicles = request.data ?? [];
  const { chosen, checkboxFor } = useListSelection({
    items: request.data,
    idOf: ({ logisticsId }) => logisticsId,
  });
  const canChoose = userStore.checkAuthority(code);
  const arrive = () => confirmArrival(chosen, arrival);
  return (
    <GroupedDevices
      request={request}
      count={count}
      card={vehicle => (
        <VehicleCard
          vehicle={vehicle}
          status="ALREADY_DEPART"
          checkbox={canChoose ? checkboxFor([vehicle]) : undefined}
        >
          {foot?.(vehicle)}
        </VehicleCard>
      )}
      bar={
        canChoose && (
          <SelectAllBar
            checkbox={checkboxFor(vehicles)}
            count={devicesOn(chosen).length}
            button={{ title: '确认到达', disabled: !chosen.length, onPress: arrive }}
          />
        )
      }
    />
  );
}
