import { signedIn } from '@gateway/signedIn';
import { act, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { CRM_HOME_URL } from '@/config/env';
import type { MessagingPageProps } from '@/platform/MessagingPage';
import { featureScreens } from '@/services/featureScreens';
import { renderApp } from '@tests/renderApp';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

featureScreens.add('CrmWebView');
const called = jest.fn();
const visited = jest.fn();
let say: MessagingPageProps['onMessage'];
let end: MessagingPageProps['onLoaded'];
function MockPage({ ref, uri, onMessage, onLoaded }: MessagingPageProps) {
  useImperativeHandle(ref, () => ({ call: called }));
  say = onMessage;
  end = onLoaded;
  useEffect(() => void visited(uri), [uri]);
  return <Text>{uri}</Text>;
}
jest.mock('@/platform/MessagingPage', () => ({
  MessagingPage: (props: MessagingPageProps) => MockPage(props),
}));

const goBack = async (from: string) => {
  act(() => say('{"action":"goBack"}', from));
  await advanceTime(500);
};

test('the page handles the back button itself, and can only close its own screen', async () => {
  await openScreen('DateTimePickerDemo');
  act(() => $navigate('CrmWebView', { uri: CRM_HOME_URL }));
  await advanceTime(500);
  act(() => void window.dispatchEvent(new PopStateEvent('popstate')));
  expect(called.mock.calls).toEqual([['nativeGoBack']]);

  await goBack('https://example.org/');
  expect(openScreenNames()).toHaveLength(3);
  act(() => $push('DateTimePickerDemo'));
  for (let press = 0; press < 2; press++) {
    await goBack(CRM_HOME_URL);
    expect(openScreenNames()).toEqual(['Start', 'DateTimePickerDemo', 'DateTimePickerDemo']);
  }
});

test('going back from the page in its tab opens the first tab, unless another tab is in front', async () => {
  jest.useFakeTimers();
  await signedIn();
  renderApp();
  await advanceTime(3000);
  const isInFront = (tab: RegExp) => screen.queryByRole('button', { name: tab, selected: true }) !== null;
  await press(/^CRM/, /^我的/);
  await goBack(CRM_HOME_URL);
  expect(isInFront(/^我的/)).toBe(true);
  await press(/^CRM/);
  await goBack(CRM_HOME_URL);
  expect(isInFront(/^转租管理/)).toBe(true);

  await press(/^CRM/);
  // Another page replaces the tabs, and may never load.
  act(() => say(JSON.stringify({ action: 'replace', data: { uri: CRM_HOME_URL } }), CRM_HOME_URL));
  await advanceTime(500);
  expect(screen.queryByRole('button', { name: /^CRM/ })).toBeNull();
  await press('返回');
  expect(isInFront(/^转租管理/)).toBe(true);
});

test('retrying in the tab signs on again, as an address may work only once', async () => {
  jest.useFakeTimers();
  const { holdResponse, loseResponse } = await signedIn();
  renderApp();
  await advanceTime(3000);
  const answerFirst = holdResponse('user.oauth2Diduda');
  await press(/^CRM/);
  act(() => end(false));
  visited.mockClear();
  const answer = holdResponse('user.oauth2Diduda');
  await press('刷新');
  answerFirst();
  await advanceTime(500);
  expect(visited).not.toHaveBeenCalled();
  answer();
  await advanceTime(500);
  expect(visited).toHaveBeenCalledTimes(1);

  // The new address may equal the former one, but has to be loaded again.
  act(() => end(false));
  await press('刷新');
  expect(visited).toHaveBeenCalledTimes(2);

  act(() => end(false));
  loseResponse('user.oauth2Diduda');
  await press('刷新');
  expect(screen.getByText('页面开小差～')).toBeOnTheScreen();
  await press('刷新一下');
  expect(visited).toHaveBeenCalledTimes(3);
});

test('pages can open others of the same site in the app, and foreign ones only outside it', async () => {
  const outside = jest.spyOn(window, 'open').mockReturnValue(null);
  const uri = 'https://crm.example.com/home';
  await openScreen('DateTimePickerDemo');
  act(() => $navigate('CrmWebView', { uri }));
  await advanceTime(500);
  const leadTo = async (next: string) => {
    act(() => say(JSON.stringify({ action: 'replace', data: { uri: next } }), uri));
    await advanceTime(500);
  };
  await leadTo('https://crm.example.com/customers');
  expect(screen.getByText('https://crm.example.com/customers')).toBeOnTheScreen();
  expect(outside).not.toHaveBeenCalled();
  await leadTo('https://example.org/');
  expect(outside).toHaveBeenCalledTimes(1);
  await goBack(uri);
  expect(openScreenNames()).toEqual(['Start', 'DateTimePickerDemo']);
});
