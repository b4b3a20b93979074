import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import type { SiteNotice } from '../records/SiteNotice';
import type { Carrier } from '../records/LogisticsVehicle';

interface Change<Notice> {
  code: string;
  idOf: (notice: Notice) => string;
  send: (form: { id: string; logisticsMethod: Carrier }) => Promise<unknown>;
}

/** Switches who provides the vehicles: from the platform to the merchant, or back. */
export const changeCarrierAction = <Notice extends SiteNotice>({
  code,
  idOf,
  send,
}: Change<Notice>): Action<Notice> => ({
  name: '更换承运方',
  code,
  when: ({ logisticsMethod }) => !!logisticsMethod && logisticsMethod !== 'CUSTOMER',
  run: async notice => {
    if (notice.logistics?.length) return $toast('已有运输车辆信息，请删除后再尝试更换');
    const [logisticsMethod, word] =
      notice.logisticsMethod === 'PLATFORM' ? (['TENANT', '商户'] as const) : (['PLATFORM', '平台'] as const);
    const text = `更换成${word}物流，请确认`;
    if (!(await ask({ title: '更换承运方', text, confirm: '确认' }))) return;
    const id = idOf(notice);
    await runTask(async () => {
      await send({ id, logisticsMethod });
      $toast(`承运方已更换为${logisticsMethod === 'TENANT' ? '商户' : '平台物流'}`);
      recordChanged(id);
    });
  },
});
