import { ListScreen } from '@/kit/screen/ListScreen';
import { useParamsKey } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { Authority } from '@/stores/Authority';
import { EnterDeviceAllTab } from './EnterDeviceAllTab';
import { EnterDeviceArrivedTab } from './EnterDeviceArrivedTab';
import { DepartedDevices } from './DepartedDevices';
import { type EnterDeviceListParams, countVehicles, useEnterDevices } from './enterDevices';
import { EnterDeviceAwaitingTab } from './EnterDeviceAwaitingTab';
import { useLabelCheck } from './useLabelCheck';

declare module '@/services/screens' {
  interface Screens {
    EnterDeviceList: EnterDeviceListParams;
  }
}

/** The devices of an entry application, with a tab for each state. */
export function EnterDeviceList() {
  const apply = useParams<'EnterDeviceList'>() as EnterDeviceListParams;
  const labels = useLabelCheck(() => $navigate('EnterDeviceList', apply));
  return (
    <ListScreen
      key={useParamsKey()}
      title="进场设备清单"
      tabs={[
        { name: '已发车', page: <EnterDeviceDepartedTab apply={apply} /> },
        { name: '已到达', page: <EnterDeviceArrivedTab apply={apply} labels={labels} /> },
        { name: '待确认进场', page: <EnterDeviceAwaitingTab apply={apply} /> },
        { name: '全部', page: <EnterDeviceAllTab apply={apply} labels={labels} /> },
      ]}
    />
  );
}

const EnterDeviceDepartedTab = ({ apply }: { apply: EnterDeviceListParams }) => (
  <DepartedDevices
    asks
    request={useEnterDevices(apply, 'ALREADY_DEPART')}
    count={countVehicles}
    code={Authority.enterApply.enterDeviceArrive}
  />
);
