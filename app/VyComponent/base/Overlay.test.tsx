import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { hideLoading, showLoading } from '@/services/notices/loading';
import { renderWithProviders } from '@tests/renderWithProviders';
import { ConfirmModal } from './ConfirmModal';
import type { OverlayHandle } from './Overlay';
import { VySimpleModal, type VySimpleModalProps } from './VySimpleModal';
import { windows } from './windows';

const pass = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));
const shown = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  jest.useFakeTimers();
});

describe('a sheet', () => {
  const calls: string[] = [];
  const sheet = createRef<OverlayHandle>();
  const draft = (props: VySimpleModalProps) => (
    <VySimpleModal ref={sheet} visible onClose={() => calls.push('closed')} {...props}>
      <Text>内容</Text>
    </VySimpleModal>
  );
  beforeEach(() => calls.splice(0));

  test('plays its exit animation, calls onClose, then resolves close()', async () => {
    renderWithProviders(draft({}));
    await pass(300);
    act(() => void sheet.current?.close().then(() => calls.push('settled')));
    await pass(100);
    expect(calls).toEqual([]);
    expect(shown('内容')).toBe(true);
    await pass(200);
    expect(calls).toEqual(['closed', 'settled']);
    expect(shown('内容')).toBe(false);
  });

  test('disappears at once when its parent hides it, and can be shown again', async () => {
    renderWithProviders(draft({}));
    screen.rerender(draft({ visible: false }));
    expect(shown('内容')).toBe(false);
    screen.rerender(draft({}));
    expect(shown('内容')).toBe(true);
    expect(calls).toEqual([]);
    await pass(300);
  });

  test.each([
    [true, ['closed']],
    [false, []],
  ])('closes when the mask is pressed: %s', async (maskClosable, expected) => {
    renderWithProviders(draft({ maskClosable }));
    await pass(300);
    fireEvent(screen.getByTestId('mask'), 'responderRelease');
    await pass(300);
    expect(calls).toEqual(expected);
  });
});

test('a dialog keeps its texts while it fades out, and the next one opens only afterwards', async () => {
  const dialogs = (first: boolean) => (
    <>
      <ConfirmModal visible={first} title={first ? '删除吗' : undefined} />
      <ConfirmModal visible={!first} title="原因" />
    </>
  );
  renderWithProviders(dialogs(true));
  await pass(300);
  screen.rerender(dialogs(false));
  await pass(100);
  expect([shown('删除吗'), shown('原因')]).toEqual([true, false]);
  await pass(200);
  expect([shown('删除吗'), shown('原因')]).toEqual([false, true]);
});

test('a dialog that is unmounted while it closes does not block the next one', async () => {
  renderWithProviders(<ConfirmModal key="a" visible title="甲" />);
  await pass(300);
  screen.rerender(<ConfirmModal key="a" visible={false} title="甲" />);
  screen.rerender(<ConfirmModal key="b" visible title="乙" />);
  await pass(0);
  expect(shown('乙')).toBe(true);
});

test.each([
  ['both buttons', {}, ['取消', '确定', '关闭']],
  ['no cancel text', { cancelText: '' }, ['确定', '关闭']],
  ['no cancel', { noCancel: true }, ['确定']],
  ['own texts', { cancelText: '再想想', confirmText: '删除' }, ['再想想', '删除', '关闭']],
])('shows the right buttons in a dialog with %s', (_, props, names) => {
  renderWithProviders(<ConfirmModal visible content="确定取消吗？" {...props} />);
  expect(screen.getAllByRole('button')).toHaveLength(names.length);
  names.forEach(name => expect(screen.getByRole('button', { name })).toBeTruthy());
});

test('a busy dialog ignores the confirm button, but can still be cancelled', async () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  renderWithProviders(<ConfirmModal visible confirmLoading onConfirm={onConfirm} onCancel={onCancel} />);
  await pass(300);
  fireEvent.press(screen.getByRole('button', { name: '确定' }));
  expect(onConfirm).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: '取消' }));
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test('a dialog that crashes while it renders leaves the screen below intact', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Broken = () => {
    throw new Error('没有数据');
  };
  renderWithProviders(<Text>填了一半的表单</Text>);
  act(() => void windows.addPortal(<Broken />));
  await pass(200);
  expect(shown('填了一半的表单')).toBe(true);
  expect(shown('页面出错了')).toBe(true);
});

describe('after a window opens or closes, presses where the finger was are blocked', () => {
  const withDialog = (visible: boolean) => (
    <>
      <Text>列表</Text>
      <ConfirmModal visible={visible} title="甲" />
    </>
  );
  const touch = (text: string, pageX: number, pageY: number) =>
    fireEvent(screen.getByText(text), 'startShouldSetResponderCapture', { nativeEvent: { pageX, pageY } });
  const finger = () => screen.queryByTestId('finger');

  test('for as long as a double tap could take', async () => {
    renderWithProviders(withDialog(false));
    await pass(1000);
    touch('列表', 180, 700);
    expect(finger()).toBeNull();
    await pass(100);
    screen.rerender(withDialog(true));
    expect(finger()).toHaveStyle({ top: 676, height: 48 });
    await pass(150);
    expect(finger()).not.toBeNull();
    await pass(100);
    expect(finger()).toBeNull();

    touch('甲', 100, 400);
    screen.rerender(withDialog(false));
    await pass(250);
    expect(finger()).toHaveStyle({ top: 376 });
    await pass(100);
    expect(finger()).toBeNull();
  });

  test.each([
    ['a save', () => (showLoading(), hideLoading()), 0],
    ['a long wait', () => undefined, 2000],
  ])('for longer after %s, as users cannot foresee when it ends', async (_, follow, wait) => {
    renderWithProviders(withDialog(false));
    await pass(1000);
    touch('列表', 180, 700);
    act(follow);
    await pass(wait);
    screen.rerender(withDialog(true));
    await pass(450);
    expect(finger()).not.toBeNull();
    await pass(100);
    expect(finger()).toBeNull();
  });
});
