import { api } from '@/api/api';
import type { LookUp } from '@/form/fields';
import type { CategoryChoice, DeviceParameter } from './DeviceDemand';

declare module '@/api/Calls' {
  interface Calls {
    'merchantCenter.device.deviceCategoryParamList': (query: { id: string }) => CategoryParameter[];
  }
}

/** A parameter as the server knows it; `keyParam` marks those that a device must state. */
interface CategoryParameter {
  deviceParamId: string;
  name: string;
  deviceParamUnit?: string;
  keyParam?: boolean;
}

/** What has to be said of a device follows from its category. */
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
