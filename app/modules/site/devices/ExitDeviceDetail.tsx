import { api } from '@/api/api';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { DeviceDetailHead } from './DeviceDetailHead';
import { editExitAction } from './exitActions';
import { exitProfile, leaseTimeRows } from './exitProfile';

declare module '@/services/screens' {
  interface Screens {
    ExitDeviceDetail: {
      serviceDeviceId: string;
      /** "notify" is the merchant's side. */
      type?: string;
      /** Whoever comes to look changes nothing. */
      canChangeInfo?: boolean;
    };
  }
}

const actions = [{ ...editExitAction, bar: 'main' }] as const;

/** One device on its way off a site. Web pages lead here. */
export function ExitDeviceDetail() {
  const { type, canChangeInfo } = useParams<'ExitDeviceDetail'>();
  return (
    <DetailScreen
      title="退场设备详情"
      idKey="serviceDeviceId"
      load={serviceDeviceId => api.exit.deviceDetail({ serviceDeviceId })}
      actions={canChangeInfo ? actions : []}
    >
      {device => (
        <RecordSections
          header={<DeviceDetailHead device={device} times={leaseTimeRows(device)} />}
          sections={exitProfile(device, type === 'notify')}
        />
      )}
    </DetailScreen>
  );
}
