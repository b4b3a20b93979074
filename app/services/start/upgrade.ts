import { makeAutoObservable } from 'mobx';
import { device } from '@/platform/device';
import { userStore } from '@/stores/userStore';
import { OPEN_URL } from '../phone/OPEN_URL';

export type UpgradeWay = 'FORCE' | 'INQUIRY';

interface UpgradeOptions {
  upgradeWay?: UpgradeWay;
  /** Where each system finds the new version. */
  androidUrl?: string;
  iosUrl?: string;
}

/** Whether the offered version is newer. Only compares as many parts as the installed version has. */
export function compareVersion(installed?: string, offered?: string): boolean {
  if (!installed || !offered) return false;
  const parts = offered.split('.').map(Number);
  const differing = installed
    .split('.')
    .map((part, index) => (parts[index] ?? NaN) - Number(part))
    .find(Boolean);
  return differing !== undefined && differing > 0;
}

/** The dialog that offers a new version of the app. */
class Upgrade {
  visible = false;
  /** The options of the latest offer. */
  options?: UpgradeOptions = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isForced(): boolean {
    return this.options?.upgradeWay === 'FORCE';
  }

  show(options: UpgradeOptions): void {
    this.options = options;
    this.visible = true;
  }

  /** A forced upgrade can't be declined: its dialog stays. */
  decline(): void {
    this.visible = this.isForced;
    userStore.setModalOnShowing(false);
  }

  accept(): void {
    const { iosUrl, androidUrl } = this.options ?? {};
    void OPEN_URL(device.system === 'ios' ? iosUrl : androidUrl);
  }
}

export const upgrade = new Upgrade();
export const showUpgradeDialog = upgrade.show;

/** The upgrade dialog for screens. These addresses apply if `showDialog` is called without any. @public */
export const useAppUpload = ({ androidUrl = '', iosUrl = '' }: Omit<UpgradeOptions, 'upgradeWay'> = {}) => ({
  getVersion: () => device.appVersion,
  compareVersion,
  showDialog: (options?: UpgradeOptions) => showUpgradeDialog({ androidUrl, iosUrl, ...options }),
});
