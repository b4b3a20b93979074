import { api } from '@/api/api';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { Authority } from '@/stores/Authority';
import type { SiteDevice } from '../records/SiteDevice';
import { isUnderReview } from './listedDevice';

/** Takes a device out of the exit: it stays on the site. */
async function cancelExit({ serviceDeviceId, onlyDeviceInApply }: SiteDevice) {
  void Omega.onEvent(EventIds.Exit.serv_back_device_cancel_ck);
  const text = onlyDeviceInApply
    ? '取消后，本次退场申请将被取消。是否取消该设备退场'
    : '取消后,本次退场不包含该设备，是否取消该设备的退场';
  if (!(await ask({ title: '取消设备退场', text, cancel: '再想想' }))) return;
  await runTask(async () => {
    await api.exit.cxlExit({ serviceDeviceId });
    $toast('取消成功');
    recordChanged(serviceDeviceId);
  });
}

/** Until the customer has confirmed the exit of a device, the notes of its return can be corrected. */
export const editExitAction: Action<SiteDevice> = {
  name: '修改退场信息',
  code: Authority.exitApply.exitConfirmEdit,
  when: device => device.status === 'WAITING_CONFIRM_EXIT' && !isUnderReview(device),
  run: ({ serviceDeviceId }) => $navigate('ChangeExitInfo', { serviceDeviceId }),
};

export const exitActions: Action<SiteDevice>[] = [
  {
    name: '取消退场',
    code: Authority.exitApply.exitAppylCancel,
    when: ({ status }) => status === 'WAITING_QUIT',
    run: cancelExit,
  },
  editExitAction,
];
