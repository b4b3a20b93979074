import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { ListScreen } from '@/kit/screen/ListScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useParamsKey } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { Authority } from '@/stores/Authority';
import type { SiteDevice } from '../records/SiteDevice';
import { ChoosableDevices } from './ChoosableDevices';
import { devicesIn } from './exitDevices';
import { GroupedDevices } from './GroupedDevices';
import { asMerchantSees } from './listedDevice';
import { ModelCard } from './ModelCard';

declare module '@/services/screens' {
  interface Screens {
    ExitNotifyDeviceList: { exitNoticeId: string };
  }
}

/** Loads the devices of an exit notice in one state, grouped by model. */
const useNoticeDevices = (exitNoticeId: string, status: string) =>
  useRequest(
    async () => {
      const groups = await api.exitNotice.notifyDeviceList({ exitNoticeId, status });
      return groups.map(group => ({ ...group, devices: group.devices.map(asMerchantSees) }));
    },
    { refreshOnWindowFocus: true },
  );

const NoticeDeviceTab = ({ exitNoticeId, status }: { exitNoticeId: string; status: string }) => (
  <GroupedDevices
    request={useNoticeDevices(exitNoticeId, status)}
    card={group => <ModelCard group={group} />}
  />
);

async function confirmDeparture(exitNoticeId: string, devices: readonly SiteDevice[]) {
  const text = '确认设备已运输离场后，结束整个退租流程。';
  if (!(await ask({ title: '回仓中', text, cancel: '稍后' }))) return;
  await runTask(async () => {
    const serviceDeviceIds = devices.map(({ serviceDeviceId }) => serviceDeviceId);
    await api.exitConfirm.confirmLeave({ exitNoticeId, serviceDeviceIds });
    $toast('操作成功~！');
    recordChanged(exitNoticeId);
  });
}

/** Devices on their way back to the warehouse. Confirming that they have left the site completes their exit. */
const LeaveConfirmTab = ({ exitNoticeId }: { exitNoticeId: string }) => (
  <ChoosableDevices
    request={useNoticeDevices(exitNoticeId, 'WAITING_EXIT')}
    devicesOf={devicesIn}
    card={(group, boxes) => <ModelCard group={group} {...boxes} />}
    code={Authority.exitNotify.exitConfirmLeave}
    buttons={chosen => ({
      button: {
        title: '回仓中',
        disabled: !chosen.length,
        onPress: () => confirmDeparture(exitNoticeId, chosen),
      },
    })}
  />
);

/** The devices that one merchant fetches from a site, with a tab for each state. */
export function ExitNotifyDeviceList() {
  const { exitNoticeId = '' } = useParams<'ExitNotifyDeviceList'>();
  const inState = (status: string) => <NoticeDeviceTab exitNoticeId={exitNoticeId} status={status} />;
  return (
    <ListScreen
      key={useParamsKey()}
      title="退场设备清单"
      tabs={[
        { name: '待退租', page: inState('WAITING_QUIT') },
        { name: '待确认退场', page: inState('WAITING_CONFIRM_EXIT') },
        { name: '回仓中', page: <LeaveConfirmTab exitNoticeId={exitNoticeId} /> },
        { name: '全部', page: inState('ALL') },
      ]}
    />
  );
}
