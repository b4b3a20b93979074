import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { connectGateway } from '@gateway/connectGateway';
import { ask } from '@/kit/screen/ask';
import { showUpgradeDialog } from '@/services/start/upgrade';
import { chooseAction } from '@/VyComponent/base/chooseAction';
import { renderApp } from '@tests/renderApp';
import { advanceTime } from '@tests/openScreen';
import { navigationRef, NavigationService } from './NavigationService';

const { navigate, push, interrupt, replace, reset, pop, goBack, showCommonModal, hideCommonModal } =
  NavigationService;

const open = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name, params }) => [name, (params as { uri?: string } | undefined)?.uri]);
const page = (uri: string) => ({ title: '', uri });

beforeEach(async () => {
  jest.useFakeTimers();
  connectGateway();
  renderApp();
  await advanceTime(5000);
  act(() => reset('Login'));
  await advanceTime();
});

test('navigate returns to an open screen with the new parameters, push opens another', () => {
  act(() => navigate('PrivacyAgreement', page('a')));
  act(() => navigate('Setting'));
  act(() => navigate('PrivacyAgreement', page('b')));
  expect(open()).toEqual([
    ['Login', undefined],
    ['PrivacyAgreement', 'b'],
  ]);
  act(() => push('PrivacyAgreement', page('c')));
  expect(open()).toHaveLength(3);
  act(() => replace('PrivacyAgreement', page('d')));
  expect(open()?.at(-1)).toEqual(['PrivacyAgreement', 'd']);
  act(() => pop(2));
  act(() => void goBack());
  expect(open()).toEqual([['Login', undefined]]);
});

test('going back from a screen that replaced the home tabs opens them again', async () => {
  for (const leave of [goBack, () => pop(1)]) {
    act(() => replace('Setting'));
    act(() => void leave());
    await advanceTime();
    expect(open()).toEqual([['Tab', undefined]]);
  }
  expect(goBack()).toBe(false);
});

test('opening a web page never replaces another one that is open', async () => {
  act(() => navigate('CustomWebView', page('/a')));
  act(() => navigate('Setting'));
  for (let tap = 0; tap < 2; tap++) act(() => navigate('CustomWebView', page('/b')));
  await advanceTime(500);
  expect(open()?.slice(1)).toEqual([
    ['CustomWebView', '/a'],
    ['Setting', undefined],
    ['CustomWebView', '/b'],
  ]);
});

test('a notification opens above the open screens, which then only going back or going home can reach', () => {
  const names = () => open()?.map(([name, uri]) => uri ?? name);
  act(() => reset('Tab'));
  act(() => navigate('PrivacyAgreement', page('a')));
  act(() => navigate('Setting'));

  for (let taps = 0; taps < 2; taps++)
    act(() => interrupt('PrivacyAgreement', { ...page('b'), pageName: 'PrivacyAgreement' }));
  for (let taps = 0; taps < 2; taps++) act(() => navigate('Setting'));
  expect(names()).toEqual(['Tab', 'a', 'Setting', 'b', 'Setting']);
  act(() => navigate('PrivacyAgreement', page('c')));
  expect(names()).toEqual(['Tab', 'a', 'Setting', 'c']);

  act(() => interrupt('PrivacyAgreement', page('d')));
  act(() => replace('PrivacyAgreement', page('e')));
  act(() => navigate('Setting'));
  act(() => pop(3));
  expect(names()).toEqual(['Tab', 'a', 'Setting', 'c']);
  act(() => pop(2));
  expect(names()).toEqual(['Tab', 'a', 'Setting']);

  // Once the user is back on these screens, navigation works as usual.
  act(() => {
    push('CustomWebView', page('/f'));
    navigate('PrivacyAgreement', page('g'));
  });
  expect(names()).toEqual(['Tab', 'g']);

  act(() => interrupt('Setting'));
  act(() => navigate('Tab'));
  expect(names()).toEqual(['Tab']);

  act(() => reset('Login'));
  act(() => interrupt('Setting'));
  expect(names()).toEqual(['Login']);
});

test('navigation closes an open dialog and reaches the screens below', async () => {
  const confirmed = jest.fn();
  act(() => showCommonModal({ renderContentView: () => <Text>确定吗</Text> }));
  expect(screen.getByText('确定吗')).toBeTruthy();

  act(() => hideCommonModal(confirmed));
  expect(confirmed).not.toHaveBeenCalled();
  await advanceTime(400);
  act(() => hideCommonModal(confirmed));
  await advanceTime(400);
  expect(confirmed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('确定吗')).toBeNull();

  act(() => showCommonModal({ renderContentView: () => <Text>确定吗</Text> }));
  act(() => navigate('PrivacyAgreement', page('a')));
  expect(open()?.at(-1)).toEqual(['PrivacyAgreement', 'a']);
  expect(screen.queryByText('确定吗')).toBeNull();
  act(() => reset('Login'));
  await advanceTime();
  expect(open()).toEqual([['Login', undefined]]);
});

test('a dialog that opens another screen while it closes leaves that screen open', async () => {
  const confirmed = jest.fn();
  act(() => showCommonModal({ renderContentView: () => <Text>确定吗</Text> }));
  await advanceTime(400);
  act(() => {
    navigate('PrivacyAgreement', page('a'));
    hideCommonModal(confirmed);
  });
  await advanceTime(400);
  expect(open()?.at(-1)).toEqual(['PrivacyAgreement', 'a']);
  expect(confirmed).toHaveBeenCalledTimes(1);
});

test('a reset closes everything above the screens, except for the upgrade dialog', async () => {
  const answers: unknown[] = [];
  const hear = (answer: unknown) => answers.push(answer);
  act(() => {
    showUpgradeDialog({ upgradeWay: 'INQUIRY' });
    void ask({ title: '删除吗' }).then(hear);
    void chooseAction(['拍照']).then(hear);
    void $alert('下载完成').then(hear);
    showCommonModal({ renderContentView: () => <Text>确定吗</Text> });
  });
  await advanceTime(200);
  const covered = { includeHiddenElements: true };
  for (const text of ['删除吗', '拍照', '下载完成', '确定吗'])
    expect(screen.getByText(text, covered)).toBeTruthy();

  act(() => reset('Login'));
  await advanceTime(400);
  expect(answers).toEqual(expect.arrayContaining([false, undefined, '']));
  for (const text of ['删除吗', '拍照', '下载完成', '确定吗']) expect(screen.queryByText(text)).toBeNull();
  expect(screen.getByText('升级提示')).toBeTruthy();
});

test('the back button closes the dialog on top, even if the screen below was opened later', async () => {
  const press = () => act(() => void window.dispatchEvent(new Event('popstate')));
  act(() => showUpgradeDialog({ upgradeWay: 'INQUIRY' }));
  await advanceTime(400);
  act(() => reset('Login'));
  await advanceTime();
  press();
  await advanceTime(400);
  expect(screen.queryByText('升级提示')).toBeNull();

  act(() => navigate('Setting'));
  act(() => void $alert('下载完成'));
  await advanceTime(400);
  press();
  await advanceTime(400);
  expect(screen.queryByText('下载完成')).toBeNull();
  expect(open()?.at(-1)?.[0]).toBe('Setting');
});

test('opening a screen that this version does not have shows a message', () => {
  act(() => navigate('NoSuchScreen'));
  expect(open()?.at(-1)?.[0]).toBe('Unavailable');
});
