import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { TagRow } from '@/modules/component/display/TagRow';
import { InfoCardContent } from '@/modules/component/InfoCard/InfoCardContent';
import { ServiceDeviceHead } from '@/modules/component/order/ServiceDeviceHead';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { useParams } from '@/modules/component/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import type { EnterDevice } from '../records/EnterHandover';
import { entryActions } from './entryActions';
import { entryProfile, entryTimes } from './entryProfile';
import { stateColor } from './listedDevice';

declare module '@/services/screens' {
  interface Screens {
    /** Whoever comes from a notice only looks. */
    EnterDeviceDetail: { serviceDeviceId: string; source?: string };
  }
}

const [refuse, change] = entryActions;
const actions = [
  { ...refuse!, bar: 'second' },
  { ...change!, bar: 'main' },
] as const;

/** One device on its way onto a site. Web pages lead here. */
export function EnterDeviceDetail() {
  const { source } = useParams<'EnterDeviceDetail'>();
  return (
    <DetailScreen<EnterDevice>
      title="进场设备详情"
      idKey="serviceDeviceId"
      load={serviceDeviceId => api.enter.deviceDetail({ serviceDeviceId })}
      actions={source === 'notify' ? [] : actions}
    >
      {device => <RecordSections header={<Head device={device} />} sections={entryProfile(device)} />}
    </DetailScreen>
  );
}

const Head = ({ device }: { device: EnterDevice }) => (
  <View style={styles.head}>
    <ServiceDeviceHead
      caption={device.qrCode ? '二维码ID' : undefined}
      number={device.qrCode || device.serialNumber}
      isDedicated={!!device.qrCode}
      status={{ title: device.statusDesc, color: stateColor(device) }}
    />
    <TagRow hollow color="red" tags={device.deviceLeasingTags} />
    <InfoCardContent horizontalLayout defaultContent="-" data={entryTimes(device)} />
  </View>
);

const styles = StyleSheet.create({
  head: { padding: px2dp(12), gap: px2dp(8), backgroundColor: color.white },
});
