import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { replaceWithOwner } from './replaceWithOwner';
import { requireDeviceRight } from './deviceRights';

interface Bound {
  id?: string;
  location?: { lat: number; lng: number };
  merchantId?: string;
}

const { ope_cancelbind_ck, ope_cancelbind_cancel_ck, ope_confirm_ck } = EventIds.Device;

/** Whether the device still has its label, as a failure may just be a lost response. Without a connection: true. */
const hasLabel = (id?: string): Promise<boolean> =>
  api.merchantCenter.device.getDeviceInstanceDetail({ id }).then(
    ({ qrcodeId }) => !!qrcodeId,
    failure => !isRefusal(failure),
  );

/** Takes the label off a device, after the user has confirmed. */
export const unbindDevice = ({ id, location, merchantId }: Bound) =>
  runTask(async () => {
    requireDeviceRight('unbind');
    void Omega.onEvent(ope_cancelbind_ck);
    const isMeant = await ask({
      title: '确认要解绑设备？',
      text: '解绑后设备将无法接正常接受订单，是否确认',
    });
    void Omega.onEvent(isMeant ? ope_confirm_ck : ope_cancelbind_cancel_ck);
    if (!isMeant) return;
    const change = { deviceInstanceId: id, locationModel: location, status: 'UNBIND' } as const;
    await api.merchantCenter.device.updateInstanceStatus(change).catch(async (failure: unknown) => {
      if (await hasLabel(id)) throw failure;
    });
    $toast('解绑成功');
    if (id) recordChanged(id);
    replaceWithOwner(merchantId, { initialRouteName: '设备供给' });
  });
