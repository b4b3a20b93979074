import { Linking } from 'react-native';
import { featureScreens } from '@/services/featureScreens';
import { followLinks, watchLinks } from './links';
import { NavigationService } from './NavigationService';

const receive = (url: string) => {
  const [, listener] = jest.mocked(Linking.addEventListener).mock.lastCall!;
  listener({ url });
};
const open = jest.spyOn(NavigationService, 'interrupt').mockReturnValue();
const opened = () => open.mock.calls;

beforeEach(() => {
  jest.useFakeTimers();
  open.mockClear();
  for (const name of ['Billing', 'CustomWebView']) featureScreens.add(name);
});

test('a link that arrives before the home tabs opens its screen once they are there, and only once', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValueOnce('lqcrm://app/bill?type=merchant_bills');
  watchLinks();
  await jest.advanceTimersByTimeAsync(0);

  const leaveHome = followLinks();
  jest.advanceTimersByTime(999);
  expect(opened()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(opened()).toEqual([['Billing', { type: 'BillingMerchant' }]]);

  leaveHome();
  receive('lqcrm://app/bill?type=customer_bills');
  expect(opened()).toHaveLength(1);
  followLinks();
  jest.advanceTimersByTime(1000);
  expect(opened().slice(1)).toEqual([['Billing', { type: 'BillingCustomer' }]]);
});

test.each([
  ['lqcrm://bill?type=league_bills', 'CustomWebView'],
  ['lqcrm://app/bill?kind=x&type=other&type=customer_bills=1', 'Billing'],
  ['lqcrm://app/bill', undefined],
  ['lqcrm://app/bill?kind=x', undefined],
  ['lqcrm://app/bill?type=other', undefined],
  ['lqcrm://?type=customer_bills', undefined],
  ['https://app/bill?type=customer_bills', undefined],
])('%s opens %s', (url, screen) => {
  watchLinks();
  followLinks();
  jest.advanceTimersByTime(1000);
  receive(url);
  expect(opened().map(([name]) => name)).toEqual(screen ? [screen] : []);
});
