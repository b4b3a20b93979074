import { act, fireEvent, screen } from '@testing-library/react-native';
import { draw } from '@tests/draw';
import { pass } from '@tests/openScreen';
import type { DialogHandle } from '../Dialog';
import { SMSDialog } from './SMSDialog';

test('a code is asked for once a minute and goes out when all its digits are there', async () => {
  jest.useFakeTimers();
  const dialog: { current: DialogHandle | null } = { current: null };
  const request = jest.fn(() => Promise.resolve()).mockRejectedValueOnce(new Error('请稍后再试'));
  const confirm = jest.fn(() => Promise.reject(new Error('验证码错误')));
  draw(<SMSDialog ref={dialog} phone="13800000001" onRequestCode={request} onConfirm={confirm} />);
  act(() => dialog.current?.show());
  await pass(300);
  expect(screen.getByText('已发送至 +86 138****0001')).toBeOnTheScreen();

  const press = async (name: string | RegExp) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await pass(1000);
  };
  await press('获取验证码');
  expect(screen.getByText('请稍后再试')).toBeOnTheScreen();
  await press('获取验证码');
  await press('重新发送(59s)');
  expect(request).toHaveBeenCalledTimes(2);

  fireEvent.changeText(screen.getByLabelText('验证码'), '12345');
  await press('确认');
  expect(confirm).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
  await press('确认');
  expect(confirm).toHaveBeenCalledWith('123456');
  expect(screen.getByText('验证码错误')).toBeOnTheScreen();

  await pass(60_000);
  await press('重新发送');
  expect(request).toHaveBeenCalledTimes(3);
});
