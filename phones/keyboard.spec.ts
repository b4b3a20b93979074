import { expect } from '@playwright/test';
import { test } from './journey';

/** The distance of the keyboard's upper edge from the top of the screen. */
const KEYBOARD = 500;

test('a web page ends above the keyboard, whichever screen shows it', async ({ system, layOut }) => {
  const { phone, layout } = layOut(375, 812);
  // This user is both a sales BD and a merchant BD.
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
    // On an iPhone the web view keeps its size, and moves its content above the keyboard by itself.
    expect(ends).toEqual([bottom, system === 'ios' ? bottom : KEYBOARD, bottom]);
  }
});
