import { api } from '@/api/api';
import { pickMoment } from '@/form/dates/pickMoment';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { formatDate } from '@/services/dates';
import { now, addYears } from '@/VyComponent/base/wheel/moment';
import type { LogisticsVehicle } from '../records/LogisticsVehicle';

export interface Arrival {
  /** Asks the user to confirm the picked time, and shows a message once it's saved. */
  asks?: boolean;
}

/** Asks when vehicles have arrived on the site, and saves that for them and their devices. */
export async function confirmArrival(
  vehicles: readonly LogisticsVehicle[],
  { asks }: Arrival,
): Promise<void> {
  const arriveTime = await pickMoment({ min: addYears(now(), -1), max: now() });
  if (!arriveTime) return;
  const text = `设备已于${formatDate(arriveTime, 'MM月DD日HH时mm分')}到达施工现场？`;
  if (asks && !(await ask({ title: '确认到达', text, cancel: '稍等' }))) return;
  const logisticsIds = vehicles.map(({ logisticsId }) => logisticsId);
  await runTask(async () => {
    await api.enter.arrive({ arriveTime, logisticsIds });
    if (asks) $toast('已确认到达！');
    recordChanged(logisticsIds[0] ?? '');
  });
}
