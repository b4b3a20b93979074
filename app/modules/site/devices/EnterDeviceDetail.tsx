import { api } from '@/api/api';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { DeviceDetailHead } from './DeviceDetailHead';
import { editEntryAction, refuseEntry } from './entryActions';
import { entryProfile, entryTimes } from './entryProfile';

declare module '@/services/screens' {
  interface Screens {
    /** With the source 'notify' (opened from a merchant's notice), the screen is read-only. */
    EnterDeviceDetail: { serviceDeviceId: string; source?: string };
  }
}

const actions = [
  { ...refuseEntry, bar: 'second' },
  { ...editEntryAction, bar: 'main' },
] as const;

/** The details of a device that enters a site. Web pages open this screen, nothing in the app does. */
export function EnterDeviceDetail() {
  const { source } = useParams<'EnterDeviceDetail'>();
  return (
    <DetailScreen
      title="进场设备详情"
      idKey="serviceDeviceId"
      load={serviceDeviceId => api.enter.deviceDetail({ serviceDeviceId })}
      actions={source === 'notify' ? [] : actions}
    >
      {device => (
        <RecordSections
          header={<DeviceDetailHead device={device} times={entryTimes(device)} />}
          sections={entryProfile(device)}
        />
      )}
    </DetailScreen>
  );
}
