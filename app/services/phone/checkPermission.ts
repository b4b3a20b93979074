import { mapValues } from 'es-toolkit';
import { type PermissionName, runtimePermission } from '@/platform/runtimePermission';

const LOCATION = '如果您要获取位置，需要允许App读取位置的权限';

/** The title and the text of the question to the user. */
const RATIONALES = {
  ACCESS_BACKGROUND_LOCATION: ['位置获取权限', LOCATION],
  ACCESS_COARSE_LOCATION: ['位置获取权限', LOCATION],
  ACCESS_FINE_LOCATION: ['位置查找权限', LOCATION],
  CALL_PHONE: ['是否允许拨打电话？', '如果您要在App内拨打电话，需要允许App获取拨打电话权限'],
  WRITE_EXTERNAL_STORAGE: ['是否允许存储文件？', '如果您要在App内存储文件，需要允许App获取存储文件权限'],
} satisfies Partial<Record<PermissionName, [string, string]>>;

export interface PermissionEntry {
  name: string;
  message: string;
  permission: PermissionName;
}

export const PERMISSION: Record<keyof typeof RATIONALES, PermissionEntry> = mapValues(
  RATIONALES,
  ([name, message], permission) => ({ name, message, permission }),
);

/** Asks the user for a permission; false unless they grant it. @public */
export async function requestPermission({ name, message, permission }: PermissionEntry): Promise<boolean> {
  try {
    const answer = await runtimePermission.request(permission, {
      title: name,
      message,
      buttonNeutral: '稍后询问',
      buttonNegative: '取消',
      buttonPositive: '允许',
    });
    return answer === 'granted';
  } catch (error) {
    $warn('[Permission]', error);
    return false;
  }
}

/** Whether the app holds a permission, asking the user if it doesn't yet. */
export async function checkPermission(entry = PERMISSION.ACCESS_BACKGROUND_LOCATION): Promise<boolean> {
  return (await runtimePermission.isHeld(entry.permission)) || requestPermission(entry);
}
