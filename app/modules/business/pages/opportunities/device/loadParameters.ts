import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import type { FormHandle } from '@/form/HeldValues';
import type { CategoryChoice, DeviceParameter } from './DeviceDemand';

/** A parameter as the server knows it; `keyParam` marks those that a device must state. */
interface CategoryParameter {
  deviceParamId: string;
  name: string;
  deviceParamUnit?: string;
  keyParam?: boolean;
}

/** Asks for what has to be said of a device of that category. One about which nothing is known is not taken. */
export async function loadParameters(category: CategoryChoice | null, form: FormHandle): Promise<void> {
  if (!category) return;
  const fillIn = form.expectData();
  const id = [category.value].flat().at(-1);
  try {
    const all = await api.merchantCenter.device.deviceCategoryParamList<CategoryParameter[]>({ id });
    const deviceParameters: DeviceParameter[] = all
      .filter(({ keyParam }) => keyParam)
      .map(({ deviceParamId, name, deviceParamUnit }) => ({
        deviceParamId,
        deviceParamName: name,
        unitId: deviceParamId,
        unitName: deviceParamUnit,
      }));
    fillIn({ deviceParameters });
  } catch (error) {
    $toast(messageOf(error));
    fillIn({ deviceCategory: null, deviceParameters: [], deviceName: '' });
  }
}
