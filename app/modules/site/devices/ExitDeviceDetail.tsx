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
      /** With 'notify', the screen shows the merchant instead of the customer. */
      type?: string;
      /** Without it, the screen is read-only. */
      canChangeInfo?: boolean;
    };
  }
}

const actions = [{ ...editExitAction, bar: 'main' }] as const;

/** The details of a device that leaves a site. Web pages open this screen, nothing in the app does. */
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
