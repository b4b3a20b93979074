import { sumBy } from 'es-toolkit';
import { api } from '@/api/api';
import { type SideName, sideOf } from '@/modules/component/party/PARTIES';
import { ListScreen } from '@/modules/component/screen/ListScreen';
import { useParams } from '@/modules/component/screen/useParams';
import { SuspensionDeviceCard } from '../SuspensionDeviceCard';

declare module '@/services/screens' {
  interface Screens {
    ApplySuspensionDeviceDetail: { id: string; type: SideName };
  }
}

const LISTS = { customer: api.suspension.customerDeviceList, tenant: api.suspension.tenantDeviceList };

/** The devices of one suspension. */
export function ApplySuspensionDeviceDetail() {
  const { id = '', type } = useParams<'ApplySuspensionDeviceDetail'>();
  // They come in groups, yet what counts are devices.
  const load = async () => {
    const records = await LISTS[sideOf(type)]({ id });
    const totalElements = sumBy(records, ({ composeServiceDevices }) => composeServiceDevices.length);
    return { records, totalPages: 1, totalElements };
  };
  return (
    <ListScreen
      title="报停设备明细"
      load={load}
      idKey="deviceName"
      totalTitle="台设备"
      card={group => <SuspensionDeviceCard group={group} devices={group.composeServiceDevices} />}
    />
  );
}
