import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';

const { device } = Authority.merchantCenter;

/** What can be done with a device is shown to everybody; who may not do it is told so. */
export const DENIED = '当前用户无权限，请联系管理员。';

export const mayDo = (right: keyof typeof device) => userStore.checkAuthority(device[right]);

export function requireRight(right: keyof typeof device): void {
  if (!mayDo(right)) throw new Error(DENIED);
}
