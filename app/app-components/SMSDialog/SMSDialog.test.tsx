import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';
import type { DialogHandle } from '../Dialog';
import { loadingState, showLoading } from '@/services/notices/loading';
import { BillSMSDialog } from './BillSMSDialog';
import { SMSDialog } from './SMSDialog';

test('a code can be requested once a minute, and confirmed only when it is complete', async () => {
  jest.useFakeTimers();
  const dialog: { current: DialogHandle | null } = { current: null };
  const request = jest.fn(() => Promise.resolve()).mockRejectedValueOnce(new Error('请稍后再试'));
  const confirm = jest.fn(() => Promise.reject(new Error('验证码错误')));
  renderWithProviders(
    <SMSDialog ref={dialog} phone="13800000001" onRequestCode={request} onConfirm={confirm} />,
  );
  act(() => dialog.current?.show());
  await advanceTime(300);
  expect(screen.getByText('已发送至 +86 138****0001')).toBeOnTheScreen();
  // An accidental press beside the dialog must not close it.
  fireEvent(screen.getByTestId('mask'), 'responderRelease');
  await advanceTime(300);

  await press('获取验证码');
  expect(screen.getByText('请稍后再试')).toBeOnTheScreen();
  await press('获取验证码');
  fireEvent.press(screen.getByRole('button', { name: '重新发送(59s)' }));
  expect(request).toHaveBeenCalledTimes(2);

  fireEvent.changeText(screen.getByLabelText('验证码'), '12345');
  fireEvent.press(screen.getByRole('button', { name: '确认' }));
  expect(confirm).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
  await press('确认');
  expect(confirm).toHaveBeenCalledWith('123456');
  expect(screen.getByText('验证码错误')).toBeOnTheScreen();

  await advanceTime(60_000);
  await press('重新发送');
  expect(request).toHaveBeenCalledTimes(3);
});

test.each([
  [3, 'CONFIRMED'],
  [11, 'BILLED'],
])('stops polling after %d responses if the bill is %s', async (count, last) => {
  jest.useFakeTimers();
  const dialog: { current: DialogHandle | null } = { current: null };
  const ask = jest.fn(() => Promise.resolve({ status: last }));
  ask.mockResolvedValueOnce({ status: 'BILLED' }).mockRejectedValueOnce(new Error('网络连接错误！'));
  renderWithProviders(
    <BillSMSDialog
      ref={dialog}
      phone="13800000001"
      onRequestCode={() => Promise.resolve()}
      onConfirm={(_code, startPolling) => {
        showLoading();
        return Promise.resolve(startPolling(ask));
      }}
    />,
  );
  act(() => dialog.current?.show());
  await advanceTime(300);
  fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
  fireEvent.press(screen.getByRole('button', { name: '确认' }));
  await advanceTime(2500);
  expect(screen.queryByLabelText('验证码')).toBeNull();
  expect(loadingState.active).toBe(true);
  await advanceTime(20_000);
  expect(ask).toHaveBeenCalledTimes(count);
  expect(loadingState.active).toBe(false);
});
