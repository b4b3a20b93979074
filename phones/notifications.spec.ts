import { expect } from '@playwright/test';
import { test } from './journey';
import type { Phone } from './Phone';

const tap = (phone: Phone, navigate: object) =>
  phone.emit('NotificationEvent', {
    notificationEventType: 'notificationOpened',
    extras: { navigate: JSON.stringify(navigate) },
  });

test('tapping a notification opens its record, even if the tap starts the app', async ({ turnOn }) => {
  const start = () => tap(phone, { pageName: 'CustomerDetails', id: '800001' });
  const phone = turnOn({ 'JPushModule.init': start, 'JPushModule.setupWithConfig': start });
  await phone.signIn({ first: '客户详情' });
  await phone.find('王建国');

  await phone.advanceTime(2000);
  tap(phone, { pageName: 'ProjectDetails', id: '310001' });
  await phone.find('工程详情');
});

test('a half-filled form survives a notification, even if another form is opened', async ({ turnOn }) => {
  const phone = turnOn();
  await phone.signIn();
  phone.app.$navigate('CustomerDetails', { id: '800001' });
  await phone.press('编辑');
  await phone.type('地址补充说明', '东门进');

  tap(phone, { pageName: 'CustomerDetails', id: '800004' });
  await phone.find('客户详情');
  await phone.press('编辑');
  await phone.find('编辑客户');
  expect(await phone.texts()).not.toContain('东门进');

  phone.app.$goBack();
  await phone.find('客户详情');
  phone.app.$goBack();
  await phone.find('编辑客户');
  expect(await phone.texts()).toContain('东门进');
});

test('the back stack does not grow with each notification, but half-filled forms stay in it', async ({
  turnOn,
}) => {
  const phone = turnOn();
  await phone.signIn();
  phone.app.$navigate('CustomerDetails', { id: '800001' });
  await phone.press('编辑');
  await phone.type('地址补充说明', '东门进');

  const open = async (id: string, name: string) => {
    await phone.advanceTime(2000);
    tap(phone, { pageName: 'CustomerDetails', id });
    await phone.find(name);
  };
  await open('800004', '刘慧敏');
  await open('800002', '李雪梅');
  await open('800001', '王建国');
  await phone.press('编辑');
  await phone.type('地址补充说明', '西门进');
  await open('800004', '刘慧敏');
  await open('800002', '李雪梅');
  await open('800004', '刘慧敏');

  const back = async (text: string) => {
    phone.app.$goBack();
    await phone.find(text);
  };
  await back('李雪梅');
  await back('编辑客户');
  expect(await phone.texts()).toContain('西门进');
  await back('王建国');
  await back('编辑客户');
  expect(await phone.texts()).toContain('东门进');
});

test('a web page that finishes saving behind a notification closes once the user has come back', async ({
  turnOn,
}) => {
  const phone = turnOn();
  await phone.signIn();
  phone.app.$navigate('CustomerDetails', { id: '800001' });
  await phone.find('王建国');
  phone.app.$push('CustomWebView', { uri: '/fee/add/350001' });
  await phone.advanceTime(1000);
  const page = phone.screen.all.find(({ type }) => type === 'RNCWebView')!;

  tap(phone, { pageName: 'CustomerDetails', id: '800004' });
  await phone.find('刘慧敏');
  const { uri: url } = page.props.newSource as { uri: string };
  phone.screen.sendEvent(page, 'topMessage', { data: JSON.stringify({ type: 'back' }), url });
  await phone.find('刘慧敏');
  phone.app.$goBack();
  await phone.find('王建国');
});
