import { signedIn } from '@gateway/signedIn';
import { CRM_HOME_URL } from '@/config/env';
import { featureScreens } from '@/services/featureScreens';
import { toastState } from '@/services/notices/toast';
import { answerPage } from '@/kit/webPages/answerPage';
import { crmRequests } from './crmRequests';

const host = { site: 'https://crm.example.com', goBack: jest.fn(), replace: jest.fn(), call: jest.fn() };
const send = (action: string, data?: object) =>
  answerPage(JSON.stringify({ action, data }), 'action', crmRequests, () => host);

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.$navigate = jest.fn();
});

test('a page can only open screens that its user has permission for', async () => {
  await signedIn();
  send('businessDetail', { businessId: 5, businessTag: 1 });
  expect($navigate).toHaveBeenLastCalledWith('BusinessDetail', { id: '5', type: 'business' });
  send('businessDetail', { businessId: 5, businessTag: '1' });
  expect($navigate).toHaveBeenLastCalledWith('BusinessDetail', { id: '5', type: 'sublet' });
  send('createBusiness', { customerId: 3, needResult: false });
  expect($navigate).toHaveBeenLastCalledWith('CreateBusiness', { crmParams: { customerId: 3 } });

  featureScreens.add('CrmWebView');
  send('replace', { uri: CRM_HOME_URL, needResult: false });
  expect(host.replace).toHaveBeenLastCalledWith('CrmWebView', { uri: CRM_HOME_URL });
  for (const routeName of ['Login', 'Tab', 'constructor']) send('replace', { routeName });
  for (const action of ['replace', 'businessDetail', 'createBusiness']) send(action);
  expect(host.replace).toHaveBeenCalledTimes(1);
  send('constructor', {});

  await signedIn('13800000003');
  send('createBusiness', {});
  await jest.advanceTimersByTimeAsync(100);
  expect(toastState.shown?.text).toBe('当前用户无权限创建商机，请联系管理员。');
  expect($navigate).toHaveBeenCalledTimes(3);
});

test('all requests of a page wait while a screen opened from outside covers it', () => {
  const wait = jest.fn();
  const actions = Object.keys(crmRequests);
  for (const action of actions)
    answerPage(JSON.stringify({ action, data: {} }), 'action', crmRequests, () => host, wait);
  expect(wait).toHaveBeenCalledTimes(actions.length);
  expect($navigate).not.toHaveBeenCalled();
});

test('an opened screen reports its result to the page that asked for it', async () => {
  await signedIn();
  send('createBusiness', { needResult: true });
  const [, { crmParams }] = jest.mocked($navigate).mock.calls[0] as [
    string,
    { crmParams: { onHostResult: (result: object) => void } },
  ];
  crmParams.onHostResult({ scene: 'ClueDetail' });
  expect(host.call).toHaveBeenLastCalledWith('refreshList', { objectApiKey: 'opportunity' });
  crmParams.onHostResult({ id: 1 });
  expect(host.call).toHaveBeenLastCalledWith('onReceiveHostResult', { id: 1 });
});
