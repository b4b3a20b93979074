import { api } from '@/api/api';
import type { LookUp } from '@/form/fields';
import type { CategoryChoice, DeviceParameter } from './DeviceDemand';

declare module '@/api/Calls' {
  interface Calls {
    'merchantCenter.device.deviceCategoryParamList': (query: { id: string }) => CategoryParameter[];
  }
}

/** A parameter of a category. `keyParam` marks those that every device has to specify. */
interface CategoryParameter {
  deviceParamId: string;
  name: string;
  deviceParamUnit?: string;
  keyParam?: boolean;
}

/** When the category of a device changes, this loads the parameters that the device has to specify. */
export const parametersOfCategory = {
  fields: ['deviceParameters'],
  load: async (category: CategoryChoice | null) => {
    if (!category) return { deviceParameters: [] };
    const id = [category.value].flat().at(-1) as string;
    const all = await api.merchantCenter.device.deviceCategoryParamList({ id });
    const deviceParameters: DeviceParameter[] = all
      .filter(({ keyParam }) => keyParam)
      .map(({ deviceParamId, name, deviceParamUnit }) => ({
        deviceParamId,
        deviceParamName: name,
        unitId: deviceParamId,
        unitName: deviceParamUnit,
      }));
    return { deviceParameters };
  },
  fallback: () => ({ deviceParameters: [] }),
  warnBeforeFallback: true,
} satisfies LookUp;
