import { expect } from '@playwright/test';
import { test } from './journey';

/** Where the keyboard begins. */
const KEYBOARD = 500;

test('a web page ends where the keyboard begins, wherever it stands', async ({ system, layOut }) => {
  const { phone, layout } = layOut(375, 812);
  // Looks after customers and merchants.
  await phone.signIn({ mobile: '13800000007' });
  const end = async () => {
    await phone.advanceTime(1000);
    const page = layout.places.find(({ view }) => view.type === 'RNCWebView');
    return page && Math.round(page.y + page.height);
  };
  const { $push } = phone.app;
  const pages: [bottom: number, open: () => void][] = [
    [812, () => $push('CrmWebView', { uri: 'https://crm.example' })],
    [812, () => $push('CustomWebView', { uri: '/fee/list' })],
    [812, () => $push('CustomWebView', { uri: 'https://elsewhere.example' })],
    [812, () => $push('MobileWebView', { uri: '/device/search' })],
    [721, () => $push('MerchantDetails', { id: '200001', initialRouteName: '设备供给' })],
  ];
  for (const [bottom, open] of pages) {
    open();
    const ends = [await end()];
    for (const event of ['keyboardWillShow', 'keyboardDidShow'])
      phone.emit(event, { endCoordinates: { screenY: KEYBOARD } });
    ends.push(await end());
    for (const event of ['keyboardWillHide', 'keyboardDidHide']) phone.emit(event);
    ends.push(await end());
    // An iPhone's web view makes way within itself.
    expect(ends).toEqual([bottom, system === 'ios' ? bottom : KEYBOARD, bottom]);
  }
});
