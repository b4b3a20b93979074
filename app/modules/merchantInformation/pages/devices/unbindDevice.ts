import { api } from '@/api/api';
import { ask } from '@/modules/component/screen/ask';
import { runTask } from '@/modules/component/screen/runTask';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { openOwner } from './openOwner';
import { requireRight } from './deviceRights';

interface Bound {
  id?: string;
  location?: { lat: number; lng: number };
  merchantId?: string;
}

const { ope_cancelbind_ck, ope_cancelbind_cancel_ck, ope_confirm_ck } = EventIds.Device;

/** Takes the label off a device. */
export const unbindDevice = ({ id, location, merchantId }: Bound) =>
  runTask(async () => {
    requireRight('unbind');
    void Omega.onEvent(ope_cancelbind_ck);
    const isMeant = await ask({
      title: '确认要解绑设备？',
      text: '解绑后设备将无法接正常接受订单，是否确认',
    });
    void Omega.onEvent(isMeant ? ope_confirm_ck : ope_cancelbind_cancel_ck);
    if (!isMeant) return;
    await api.merchantCenter.device.updateInstanceStatus({
      deviceInstanceId: id,
      locationModel: location,
      status: 'UNBIND',
    });
    $toast('解绑成功');
    openOwner(merchantId, { initialRouteName: '设备供给' });
  });
