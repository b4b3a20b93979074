import { test } from './journey';

test('a tapped notification opens what it is about, also where it started the app', async ({ turnOn }) => {
  const tap = (navigate: object) =>
    phone.emit('NotificationEvent', {
      notificationEventType: 'notificationOpened',
      extras: { navigate: JSON.stringify(navigate) },
    });
  const start = () => tap({ pageName: 'CustomerDetails', id: '800001' });
  const phone = turnOn({ 'JPushModule.init': start, 'JPushModule.setupWithConfig': start });
  await phone.signIn({ first: '客户详情' });
  await phone.find('王建国');

  await phone.pass(2000);
  tap({ pageName: 'ProjectDetails', id: '310001' });
  await phone.find('工程详情');
});
