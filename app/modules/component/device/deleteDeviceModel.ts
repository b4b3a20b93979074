import { api } from '@/api/api';

/** The server may report success without deleting the model: it then returns false. */
export async function deleteDeviceModel(deviceId: string): Promise<void> {
  if (!(await api.devices.deleteDevice({ deviceId }))) throw new Error('删除失败');
}
