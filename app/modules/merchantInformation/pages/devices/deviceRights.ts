import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';

const { device } = Authority.merchantCenter;

/** What can be done with a device is shown to everybody; who may not do it is told so. */
export const NO_PERMISSION = '当前用户无权限，请联系管理员。';

export const hasDeviceRight = (right: keyof typeof device) => userStore.checkAuthority(device[right]);

export function requireDeviceRight(right: keyof typeof device): void {
  if (!hasDeviceRight(right)) throw new Error(NO_PERMISSION);
}
