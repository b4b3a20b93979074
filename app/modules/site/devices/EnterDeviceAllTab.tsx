import { GroupedDevices } from './GroupedDevices';
import { type EnterDeviceListParams, countVehicles, useEnterDevices } from './enterDevices';
import { entryActions } from './entryActions';
import type { useLabelCheck } from './useLabelCheck';
import { VehicleCard } from './VehicleCard';

interface EnterDeviceAllTabProps {
  apply: EnterDeviceListParams;
  labels: ReturnType<typeof useLabelCheck>;
}

/** All devices of an application, in any state. */
export const EnterDeviceAllTab = ({ apply, labels }: EnterDeviceAllTabProps) => (
  <GroupedDevices
    request={useEnterDevices(apply, 'ALL')}
    count={countVehicles}
    card={vehicle => (
      <VehicleCard
        vehicle={vehicle}
        actions={[...entryActions, ...labels.actions('ALL', vehicle)]}
        notice={labels.notice}
      />
    )}
  />
);
