import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { type SideName, sideOf } from '@/modules/component/party/PARTIES';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { listedDevices } from '../Suspension';
import { SuspensionDeviceCard } from '../SuspensionDeviceCard';

declare module '@/services/screens' {
  interface Screens {
    ApplySuspensionDeviceDetail: { id: string; type: SideName };
  }
}

const LISTS = { customer: api.suspension.customerDeviceList, tenant: api.suspension.tenantDeviceList };

/** The devices of a suspension. */
export function ApplySuspensionDeviceDetail() {
  const { id = '', type } = useParams<'ApplySuspensionDeviceDetail'>();
  // The server returns groups, but the total counts devices.
  const load = async () => {
    const records = await LISTS[sideOf(type)]({ id });
    const totalElements = listedDevices(records, 'composeServiceDevices').length;
    return { records, totalPages: 1, totalElements };
  };
  return (
    <ListScreen
      title="报停设备明细"
      load={load}
      query={{ id }}
      idKey="deviceName"
      totalTitle="台设备"
      card={group => (
        <View style={styles.group}>
          <SuspensionDeviceCard group={group} listed="composeServiceDevices" />
        </View>
      )}
    />
  );
}

// Cancels the list's padding, as a group has its own.
const styles = StyleSheet.create({ group: { marginHorizontal: px2dp(-8) } });
