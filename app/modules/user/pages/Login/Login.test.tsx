import { connectGateway } from '@gateway/connectGateway';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { connectSession } from '@/services/start/session';
import { userStore } from '@/stores/userStore';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { fill } from '@tests/press';
import { Login } from './Login';

const Stack = createNativeStackNavigator();

/** Opens the login screen and requests a code. */
async function askForCode() {
  jest.useFakeTimers();
  const gateway = connectGateway();
  connectSession();
  userStore.clear();
  userStore.setHasReadAndAuthorize(true);
  renderWithProviders(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Login" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await advanceTime();

  fill('请输入手机号', '13800000001');
  fill('请输入图形验证码', '2468');
  fireEvent.press(screen.getByRole('button', { name: '获取验证码' }));
  await advanceTime(700);
  return gateway;
}

test('pressing 登录 again while the user is still loading sends no second login', async () => {
  const gateway = await askForCode();
  fill('请输入验证码', '123456');

  const answer = gateway.holdResponse('user.getUserInfo');
  fireEvent.press(screen.getByRole('button', { name: '登录' }));
  await advanceTime(700);
  fireEvent.press(screen.getByRole('button', { name: '登录' }));
  answer();
  await advanceTime(700);
  expect(userStore.isConfirmToken).toBe(true);
  expect(screen.queryByText('验证码错误或已失效')).toBeNull();
});

test('the keyboard’s return key signs in once a code has been entered', async () => {
  await askForCode();
  const field = screen.getByPlaceholderText('请输入验证码');
  fireEvent(field, 'submitEditing');
  await advanceTime(700);
  expect(screen.queryByText('验证码不能为空')).toBeNull();
  fireEvent.changeText(field, '123456');
  fireEvent(field, 'submitEditing');
  await advanceTime(700);
  expect(userStore.isConfirmToken).toBe(true);
});

test('an error disappears when its field is corrected', async () => {
  await askForCode();
  fill('请输入验证码', '000000');
  fireEvent.press(screen.getByRole('button', { name: '登录' }));
  await advanceTime(700);
  expect(screen.getByText('验证码错误或已失效')).toBeOnTheScreen();
  fill('请输入验证码', '123456');
  await advanceTime(300);
  expect(screen.queryByText('验证码错误或已失效')).toBeNull();
});

test('no new code is needed if the network fails after the code was accepted', async () => {
  const gateway = await askForCode();
  fill('请输入验证码', '123456');
  gateway.loseResponse('user.getUserInfo');
  fireEvent.press(screen.getByRole('button', { name: '登录' }));
  await advanceTime(700);
  expect(userStore.isConfirmToken).toBe(false);
  // A surplus digit is ignored, so the number is still the one that the code was for.
  fill('请输入手机号', '138000000012');
  fireEvent.press(screen.getByRole('button', { name: '登录' }));
  await advanceTime(700);
  expect(userStore.isConfirmToken).toBe(true);
});

test('a surplus digit of the phone number is ignored, and doesn’t require a new code', async () => {
  await askForCode();
  for (const typed of ['138000000012', '138500000001']) {
    fill('请输入手机号', typed);
    expect(screen.getByPlaceholderText('请输入手机号')).toHaveDisplayValue('13800000001');
    expect(screen.getByPlaceholderText('请输入验证码')).toBeOnTheScreen();
  }
});

test('another code can be requested after a minute, or at once for another number', async () => {
  await askForCode();
  expect(screen.getByText('60s后重新获取')).toBeOnTheScreen();
  fill('请输入手机号', '13800000002');
  expect(screen.queryByPlaceholderText('请输入验证码')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '获取验证码' }));
  await advanceTime(700);
  await advanceTime(60_000);
  expect(screen.getByText('重新获取')).toBeOnTheScreen();

  // The former code may still arrive, as text messages can be slow.
  fill('请输入手机号', '13800000001');
  expect(screen.getByPlaceholderText('请输入验证码')).toBeOnTheScreen();
});
