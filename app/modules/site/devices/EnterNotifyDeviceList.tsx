import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { TileButtons } from '@/modules/component/order/TileButtons';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParamsKey } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { Authority } from '@/stores/Authority';
import { permitted } from '@/stores/permitted';
import type { LoadedVehicle } from '../records/LogisticsVehicle';
import { DepartedDevices } from './DepartedDevices';
import { GroupedDevices } from './GroupedDevices';
import { asMerchantSees } from './listedDevice';
import { VehicleCard } from './VehicleCard';

interface NoticeOfDevices {
  enterNoticeId: string;
  tenantId: string;
}

declare module '@/services/screens' {
  interface Screens {
    EnterNotifyDeviceList: NoticeOfDevices;
  }
}

const { enterNotifyArrive, enterNotifyLogisticsInfoEdit } = Authority.enterNotify;

/** Loads the devices of a notice in one state, grouped by vehicle. */
const useNoticeVehicles = ({ enterNoticeId }: NoticeOfDevices, status: string) =>
  useRequest<LoadedVehicle[]>(
    async () => {
      const vehicles = await api.enterNotice.notifyDeviceList({ enterNoticeId, status });
      return vehicles.map(vehicle => ({
        ...vehicle,
        serviceDevices: vehicle.serviceDevices.map(asMerchantSees),
      }));
    },
    { refreshOnWindowFocus: true },
  );

/** Opens the web page on which a departed vehicle and its machines can still be changed. */
const ChangeLink = ({ notice, vehicle }: { notice: NoticeOfDevices; vehicle: LoadedVehicle }) => (
  <TileButtons
    buttons={permitted([
      {
        name: '修改物流与设备',
        code: enterNotifyLogisticsInfoEdit,
        onPress: () =>
          $push('CustomWebView', {
            uri: '/delivery',
            ...notice,
            ...pick(vehicle, ['logisticsMethod', 'logisticsId']),
            status: 'ALREADY_DEPART',
          }),
      },
    ])}
  />
);

const EnterNoticeDepartedTab = ({ notice }: { notice: NoticeOfDevices }) => (
  <DepartedDevices
    request={useNoticeVehicles(notice, 'ALREADY_DEPART')}
    code={enterNotifyArrive}
    foot={vehicle => <ChangeLink notice={notice} vehicle={vehicle} />}
  />
);

const DevicesWithStatus = ({ notice, status }: { notice: NoticeOfDevices; status: string }) => (
  <GroupedDevices
    request={useNoticeVehicles(notice, status)}
    card={vehicle => (
      <VehicleCard vehicle={vehicle} status={status}>
        {status === 'ALL' && vehicle.serviceDevices[0]?.status === 'ALREADY_DEPART' && (
          <ChangeLink notice={notice} vehicle={vehicle} />
        )}
      </VehicleCard>
    )}
  />
);

/** The devices that one merchant brings to a site, with a tab for each state. */
export function EnterNotifyDeviceList() {
  const { enterNoticeId = '', tenantId = '' } = useParams<'EnterNotifyDeviceList'>();
  const notice = { enterNoticeId, tenantId };
  return (
    <ListScreen
      key={useParamsKey()}
      title="进场设备清单"
      tabs={[
        { name: '已发车', page: <EnterNoticeDepartedTab notice={notice} /> },
        { name: '已到达', page: <DevicesWithStatus notice={notice} status="ALREADY_ARRIVE" /> },
        { name: '待确认进场', page: <DevicesWithStatus notice={notice} status="WAITING_CONFIRM_APPROACH" /> },
        { name: '全部', page: <DevicesWithStatus notice={notice} status="ALL" /> },
      ]}
    />
  );
}
