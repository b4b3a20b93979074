import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { connectGateway } from '@gateway/connectGateway';
import { pass } from '@tests/openScreen';
import { navigationRef, NavigationService } from './NavigationService';
import { RootNavigator } from './RootNavigator';

const { navigate, push, replace, reset, pop, goBack, showCommonModal, hideCommonModal } = NavigationService;

const open = () => {
  const main = navigationRef.getRootState()?.routes[0]?.state;
  return main?.routes.map(({ name, params }) => [name, (params as { uri?: string } | undefined)?.uri]);
};
const page = (uri: string) => ({ title: '', uri });

beforeEach(async () => {
  jest.useFakeTimers();
  connectGateway();
  render(
    <NavigationContainer ref={navigationRef}>
      <RootNavigator />
    </NavigationContainer>,
  );
  await pass(5000);
  act(() => reset('Login'));
  await pass();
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

test('a dialog above the screens does not catch what is meant for them', async () => {
  const confirmed = jest.fn();
  act(() => showCommonModal({ renderContentView: () => <Text>确定吗</Text> }));
  expect(screen.getByText('确定吗')).toBeTruthy();

  act(() => hideCommonModal(confirmed));
  expect(confirmed).not.toHaveBeenCalled();
  await pass(400);
  act(() => hideCommonModal(confirmed));
  await pass(400);
  expect(confirmed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('确定吗')).toBeNull();

  act(() => showCommonModal({ renderContentView: () => <Text>确定吗</Text> }));
  act(() => navigate('PrivacyAgreement', page('a')));
  expect(open()?.at(-1)).toEqual(['PrivacyAgreement', 'a']);
  expect(screen.queryByText('确定吗')).toBeNull();
  act(() => reset('Login'));
  await pass();
  expect(open()).toEqual([['Login', undefined]]);
});

test('a dialog that leads to another screen while it closes takes no screen with it', async () => {
  const confirmed = jest.fn();
  act(() => showCommonModal({ renderContentView: () => <Text>确定吗</Text> }));
  await pass(400);
  act(() => {
    navigate('PrivacyAgreement', page('a'));
    hideCommonModal(confirmed);
  });
  await pass(400);
  expect(open()?.at(-1)).toEqual(['PrivacyAgreement', 'a']);
  expect(confirmed).toHaveBeenCalledTimes(1);
});

test('a screen that this version lacks says so', () => {
  act(() => navigate('NoSuchScreen'));
  expect(open()?.at(-1)?.[0]).toBe('Unavailable');
});
