import { makeAutoObservable } from 'mobx';

export type UpgradeWay = 'FORCE' | 'INQUIRY';

export interface UpgradeOptions {
  upgradeWay?: UpgradeWay;
  androidUrl?: string;
  iosUrl?: string;
}

/** The dialog that leads to a new version of the app. */
class UpgradeState {
  visible = false;
  options: UpgradeOptions = {};

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  show(options: UpgradeOptions): void {
    this.options = options;
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }
}

export const upgradeState = new UpgradeState();
export const showUpgradeDialog = upgradeState.show;

/** True when the offered version is newer. Only as many numbers count as the installed version has. */
export function compareVersion(installed?: string, offered?: string): boolean {
  if (!installed || !offered) return false;
  const other = offered.split('.').map(Number);
  for (const [index, number] of installed.split('.').map(Number).entries()) {
    const next = other[index] ?? NaN;
    if (next > number) return true;
    if (next < number) return false;
  }
  return false;
}
