import { signedIn } from '@gateway/signedIn';
import { act, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { CRM_HOME_URL } from '@/config/env';
import type { TalkingPageProps } from '@/platform/TalkingPage';
import { featureScreens } from '@/services/featureScreens';
import { drawApp } from '@tests/drawApp';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import { press } from '@tests/press';

const called = jest.fn();
let say: TalkingPageProps['onMessage'];
function MockPage({ ref, uri, onMessage }: TalkingPageProps) {
  useImperativeHandle(ref, () => ({ call: called }));
  say = onMessage;
  return <Text>{uri}</Text>;
}
jest.mock('@/platform/TalkingPage', () => ({
  TalkingPage: (props: TalkingPageProps) => MockPage(props),
}));

const goBack = async (from: string) => {
  act(() => say('{"action":"goBack"}', from));
  await pass(500);
};

test('a page hears the back button, and closes its own screen only', async () => {
  await openScreen('DateTimePickerDemo');
  act(() => $navigate('CrmWebView', { uri: CRM_HOME_URL }));
  await pass(500);
  act(() => void window.dispatchEvent(new PopStateEvent('popstate')));
  expect(called.mock.calls).toEqual([['nativeGoBack']]);

  await goBack('https://example.org/');
  expect(openScreens()).toHaveLength(3);
  act(() => $push('DateTimePickerDemo'));
  for (let press = 0; press < 2; press++) {
    await goBack(CRM_HOME_URL);
    expect(openScreens()).toEqual(['Start', 'DateTimePickerDemo', 'DateTimePickerDemo']);
  }
});

test('the page in the tab leads to the first tab, but not from another one', async () => {
  jest.useFakeTimers();
  await signedIn();
  drawApp();
  await pass(3000);
  const isInFront = (tab: RegExp) => screen.queryByRole('button', { name: tab, selected: true }) !== null;
  await press(/^CRM/, /^我的/);
  await goBack(CRM_HOME_URL);
  expect(isInFront(/^我的/)).toBe(true);
  await press(/^CRM/);
  await goBack(CRM_HOME_URL);
  expect(isInFront(/^转租管理/)).toBe(true);
});

test('a page where the gateway has signed the user on leads to others there, and to no foreign one', async () => {
  const outside = jest.spyOn(window, 'open').mockReturnValue(null);
  const uri = 'https://crm.example.com/home';
  await openScreen('DateTimePickerDemo');
  featureScreens.add('CrmWebView');
  act(() => $navigate('CrmWebView', { uri }));
  await pass(500);
  const leadTo = async (next: string) => {
    act(() => say(JSON.stringify({ action: 'replace', data: { uri: next } }), uri));
    await pass(500);
  };
  await leadTo('https://crm.example.com/customers');
  expect(screen.getByText('https://crm.example.com/customers')).toBeOnTheScreen();
  expect(outside).not.toHaveBeenCalled();
  await leadTo('https://example.org/');
  expect(outside).toHaveBeenCalledTimes(1);
  await goBack(uri);
  expect(openScreens()).toEqual(['Start', 'DateTimePickerDemo']);
});
