import { api } from '@/api/api';
import type { FormHandle } from '@/form/FormStore';
import { ask } from '@/kit/screen/ask';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import type { DeviceInstance } from './deviceForm';
import { requireDeviceRight } from './deviceRights';

/** Binds a label to a device. Resolves with the device's id, or with nothing if the user cancels. */
export async function bindDevice(request: DeviceInstance): Promise<string | undefined> {
  const bind = (more?: Partial<DeviceInstance>) =>
    api.merchantCenter.device.bindingInstance({ ...request, ...more });
  let bound = await bind();
  if (bound?.doubleCheck) {
    const question = { title: '确认要绑定设备？', text: '是否为已存在的设备绑定新二维码？' };
    if (!(await ask(question))) return undefined;
    bound = await bind({ doubleCheck: true });
  }
  if (!bound?.id) throw new Error('绑定失败，设备实例化ID为空');
  return bound.id;
}

/** The error types for analytics when a device can't be submitted yet. */
const NO_CATEGORY = 1;
const NO_PHOTOS = 4;

export async function checkDevice(form: FormHandle): Promise<void> {
  requireDeviceRight('bindEdit');
  const reporting = (errType: number) => (failure: unknown) => {
    void Omega.onEvent(EventIds.Device.ope_input_devinfoerr_sw, { errType });
    throw failure;
  };
  await form.validateFields(['category']).catch(reporting(NO_CATEGORY));
  await form.validateFields(['deviceNoType', 'uniqueNo', 'carNo', 'selfNo', 'warehouseId']);
  await form.validateFields(['photos']).catch(reporting(NO_PHOTOS));
}
