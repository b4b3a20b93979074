import { userStore } from '@/stores/userStore';
import { compareVersion, showUpgradeDialog, upgrade } from './upgrade';

test.each([
  ['1.4.1', '1.4.2', true],
  ['1.4.1', '1.4.1', false],
  ['1.4.1', '1.3.9', false],
  ['1.9.3', '1.10.0', true],
  ['1.4', '1.4.1', false],
  ['1.4.1', '2', true],
  ['1.4.1', '', false],
])('if %s is installed, %s is newer: %s', (installed, offered, newer) => {
  expect(compareVersion(installed, offered)).toBe(newer);
});

test.each([
  ['FORCE', true],
  ['INQUIRY', false],
  [undefined, false],
] as const)('declining an upgrade of kind %s leaves its dialog open: %s', (upgradeWay, open) => {
  userStore.setModalOnShowing(true);
  showUpgradeDialog({ upgradeWay });
  upgrade.decline();
  expect(upgrade.visible).toBe(open);
  expect(userStore.modalOnShowing).toBe(false);
});
