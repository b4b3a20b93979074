import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';

const { device } = Authority.merchantCenter;

/** Everybody sees a device's actions. Users without the permission get this message when they try one. */
export const NO_PERMISSION = '当前用户无权限，请联系管理员。';

export const hasDeviceRight = (right: keyof typeof device) => userStore.checkAuthority(device[right]);

export function requireDeviceRight(right: keyof typeof device): void {
  if (!hasDeviceRight(right)) throw new Error(NO_PERMISSION);
}
