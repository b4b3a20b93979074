import { ListScreen } from '@/modules/component/screen/ListScreen';
import { useOpening } from '@/modules/component/screen/useOpening';
import { useParams } from '@/modules/component/screen/useParams';
import { Authority } from '@/stores/Authority';
import { AllEnterDevices } from './AllEnterDevices';
import { ArrivedDevices } from './ArrivedDevices';
import { DepartedDevices } from './DepartedDevices';
import { type ApplyOfDevices, countVehicles, useEnterDevices } from './enterDevices';
import { UnconfirmedDevices } from './UnconfirmedDevices';
import { useLabelCheck } from './useLabelCheck';

declare module '@/services/screens' {
  interface Screens {
    EnterDeviceList: ApplyOfDevices;
  }
}

/** The devices of an entry apply, by how far they are. */
export function EnterDeviceList() {
  const apply = useParams<'EnterDeviceList'>() as ApplyOfDevices;
  const labels = useLabelCheck(() => $navigate('EnterDeviceList', apply));
  return (
    <ListScreen
      key={useOpening()}
      title="进场设备清单"
      tabs={[
        { name: '已发车', page: <Departed apply={apply} /> },
        { name: '已到达', page: <ArrivedDevices apply={apply} labels={labels} /> },
        { name: '待确认进场', page: <UnconfirmedDevices apply={apply} /> },
        { name: '全部', page: <AllEnterDevices apply={apply} labels={labels} /> },
      ]}
    />
  );
}

const Departed = ({ apply }: { apply: ApplyOfDevices }) => (
  <DepartedDevices
    asks
    request={useEnterDevices(apply, 'ALREADY_DEPART')}
    count={countVehicles}
    code={Authority.enterApply.enterDeviceArrive}
  />
);
