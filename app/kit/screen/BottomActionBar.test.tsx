import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { userStore } from '@/stores/userStore';
import { renderWithProviders } from '@tests/renderWithProviders';
import { BottomActionBar, type BottomActionBarProps } from './BottomActionBar';

const grant = (...codes: string[]) => runInAction(() => void (userStore.AuthorityList = codes));
const names = () => ['取消', '保存'].filter(name => screen.queryByRole('button', { name }));
const press = () => undefined;

test.each<[string, BottomActionBarProps, string[]]>([
  ['one handler', { onPress: press }, ['保存']],
  ['only a loading handler', { onPressLoading: press }, ['保存']],
  ['both handlers', { onPress: press, subOnPress: press }, ['取消', '保存']],
  ['a missing permission', { onPress: press, code: 'SAVE', subOnPress: press }, ['取消']],
  ['two missing permissions', { onPress: press, code: 'SAVE', subOnPress: press, subCode: 'LEAVE' }, []],
])('with %s, the bar shows only buttons that have a handler and are permitted', (_, props, expected) => {
  renderWithProviders(<BottomActionBar {...props} />);
  expect(names()).toEqual(expected);
});

test('a button appears once its permission arrives, and is disabled while its loading handler runs', () => {
  renderWithProviders(<BottomActionBar code="SAVE" onPressLoading={start => start()} />);
  expect(names()).toEqual([]);
  act(() => grant('SAVE'));
  fireEvent.press(screen.getByRole('button', { name: '保存' }));
  expect(screen.getByRole('button', { busy: true })).toBeDisabled();
});
