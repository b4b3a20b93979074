import { expect } from '@playwright/test';
import { test } from './journey';

test('the camera scans the label of a machine, and the app looks it up', async ({ turnOn }) => {
  const phone = turnOn();
  await phone.signIn({ mobile: '13800000003' });
  const found: unknown[] = [];
  phone.app.$push('QRCodeScanner', { onSuccess: ({ qrcode }) => found.push(qrcode?.qrcodeNo) });
  await phone.find('输入二维码ID');
  const camera = phone.screen.all.find(({ type }) => type === 'ViewManagerAdapter_ExpoCamera')!;
  phone.screen.sendEvent(camera, 'topBarcodeScanned', { type: 'qr', data: 'LQ:D/10000003' });
  await phone.advanceTime(1000);
  expect(found).toEqual(['10000003']);
});

test('the keyboard opens when the user wants to type in the digits of a label', async ({ turnOn }) => {
  const phone = turnOn();
  await phone.signIn({ mobile: '13800000003' });
  phone.app.$push('QRCodeScanner', {});
  await phone.press('输入二维码ID');
  await phone.advanceTime(1000);
  // Android ignores `autoFocus` in a window that is still opening, so the app has to focus the input itself.
  expect(phone.screen.focused?.props.placeholder).toBe('请手动输入二维码');
});
