import { api } from '@/api/api';

/** The server may agree to the request, and still not delete the model. */
export async function deleteDeviceModel(deviceId: string): Promise<void> {
  if (!(await api.devices.deleteDevice({ deviceId }))) throw new Error('删除失败');
}
