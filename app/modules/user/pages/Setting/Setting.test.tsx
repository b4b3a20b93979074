import { fireEvent, screen } from '@testing-library/react-native';
import { userStore } from '@/stores/userStore';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('a confirmed logout can’t be cancelled while it is in progress', async () => {
  const gateway = await openScreen('Setting');
  globalThis.$reset = jest.fn();
  const answer = gateway.holdResponse('user.logout');
  fireEvent.press(screen.getByRole('button', { name: '退出登录' }));
  await advanceTime(300);
  fireEvent.press(screen.getByRole('button', { name: '确定' }));
  await advanceTime(300);
  expect(screen.getByText('确定退出吗？')).toBeOnTheScreen();
  await expect(press('取消')).rejects.toThrow('overlay');
  window.dispatchEvent(new Event('popstate'));
  expect(openScreenNames()).toEqual(['Start', 'Setting']);

  answer();
  await advanceTime();
  expect(userStore.isLogin).toBe(false);
  expect($reset).toHaveBeenCalledWith('Login');
});
