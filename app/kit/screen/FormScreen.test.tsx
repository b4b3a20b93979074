import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ApiError } from '@/api/ApiError';
import { LOGIN_EXPIRED_CODE, PROMPT_RESULT_CODE } from '@/api/replyCodes';
import type { Fields } from '@/form/fieldTypes';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { BottomActionBar } from './BottomActionBar';
import { FormScreen } from './FormScreen';

const Stack = createNativeStackNavigator();

const fields = {
  name: { title: '仓库名称', required: true },
  city: {
    title: '所在城市',
    valueType: 'picker',
    options: [
      { label: '长沙', value: 43 },
      { label: '株洲', value: 44 },
    ],
  },
} satisfies Fields;

const save = jest.fn(() => Promise.resolve('ok'));
const onSaved = jest.fn();

const navigation = createNavigationContainerRef<Record<string, undefined>>();

async function draws(form: ReactElement) {
  renderWithProviders(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Warehouse">{() => form}</Stack.Screen>
        <Stack.Screen name="Message">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
}

const open = (load?: () => Promise<object>) =>
  draws(
    <FormScreen
      title="仓库"
      fields={fields}
      id={load && 7}
      load={load}
      request={({ name, ...rest }) => ({ ...rest, storageName: name })}
      save={save}
      onSaved={onSaved}
    />,
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('a loaded record is saved with its id and the fields that the form does not show', async () => {
  let arrive: (record: object) => void = () => undefined;
  const stored = new Promise<object>(resolve => (arrive = resolve));
  await open(() => stored);
  expect(screen.queryByRole('button', { name: '保存' })).toBeNull();

  // An accidental second tap on 编辑 must not press 保存 on a form that the user hasn't seen yet.
  await advanceTime(1000);
  const touch = { nativeEvent: { pageX: 180, pageY: 780 } };
  fireEvent(screen.getByText('仓库'), 'startShouldSetResponderCapture', touch);
  arrive({ name: '一号仓', city: 43, version: 2 });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByTestId('finger')).toHaveStyle({ top: 756 });
  expect(screen.getByText('长沙')).toBeTruthy();
  fireEvent.changeText(screen.getByDisplayValue('一号仓'), '二号仓');
  await press('保存');
  const sent = { id: 7, storageName: '二号仓', city: 43, version: 2 };
  expect(save).toHaveBeenCalledWith(sent);
  expect(onSaved).toHaveBeenCalledWith('ok', sent);
});

describe('when the stored record has changed since the form was opened', () => {
  const begun = { name: '一号仓', city: 43, phone: '138', version: 2 };

  async function edits(change: object) {
    const server = { record: begun as object };
    await open(() => Promise.resolve(server.record));
    fireEvent.changeText(screen.getByDisplayValue('一号仓'), '二号仓');
    server.record = { ...begun, ...change };
    await press('保存');
    return server;
  }

  test('fields that the user cannot fill in are sent with their current values', async () => {
    await edits({ phone: null, version: 3 });
    expect(save).toHaveBeenCalledWith({ id: 7, storageName: '二号仓', city: 43, version: 3 });
  });

  test('the user chooses one of the two versions, and is not asked about their own earlier save', async () => {
    const server = await edits({ city: 44, phone: '139', version: 3 });
    expect(save).not.toHaveBeenCalled();
    expect(screen.getByText(/被更新：所在城市。/)).toBeOnTheScreen();
    expect(screen.getByText(/重新填写：仓库名称。/)).toBeOnTheScreen();
    await press('关闭');
    expect(screen.getByDisplayValue('二号仓')).toBeOnTheScreen();

    save.mockRejectedValueOnce(new ApiError('网络连接错误！'));
    await press('保存', '直接保存');
    const own = { id: 7, storageName: '二号仓', city: 43, phone: '138', version: 2 };
    expect(save).toHaveBeenLastCalledWith(own);
    // The response was lost. Whether that save has arrived or not, the user isn't asked about their own changes.
    server.record = { ...begun, name: '二号仓 ', version: 4 };
    await press('保存');
    expect(save).toHaveBeenLastCalledWith({ ...own, version: 4 });
    expect(onSaved).toHaveBeenCalledTimes(1);

    // `onSaved` is a mock, so the form is still open.
    server.record = { ...begun, name: '总仓' };
    await press('保存');
    act(() => navigation.navigate('Message'));
    await press('重新加载');
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Warehouse', 'Message']);
    act(() => navigation.goBack());
    await advanceTime(1000);
    expect(screen.getByDisplayValue('总仓')).toBeOnTheScreen();

    server.record = { ...begun, name: '分仓' };
    await press('保存', '重新加载');
    expect(screen.getByDisplayValue('分仓')).toBeOnTheScreen();
    expect(screen.queryByText('已离开，本次没有保存')).toBeNull();
    expect(save).toHaveBeenCalledTimes(2);
  });

  test("nothing is asked if the change is the user's own save, even one that lacked a field or led to a prompt", async () => {
    const server = { record: begun as object };
    await draws(
      <FormScreen
        title="仓库"
        id={7}
        load={() => Promise.resolve(server.record)}
        fields={({ city }) => ({ ...fields, ...(city === 43 && { phone: { title: '电话' } }) })}
        save={save}
        onSaved={onSaved}
      />,
    );
    fireEvent.changeText(screen.getByDisplayValue('一号仓'), '二号仓');
    save.mockResolvedValueOnce({ code: PROMPT_RESULT_CODE, value: '请先修改企业信息' } as never);
    await press('保存');

    await press('长沙', '株洲');
    save.mockRejectedValueOnce(new ApiError('网络连接错误！'));
    await press('保存');
    server.record = { name: '二号仓', city: 44 };
    await press('株洲', '长沙', '保存');
    expect(save).toHaveBeenCalledTimes(3);
    expect(save).toHaveBeenLastCalledWith(expect.objectContaining({ city: 43, phone: '138' }));
  });
});

test('a record that failed to load can be reloaded, but not saved', async () => {
  const load = jest.fn(() => Promise.resolve({ name: '一号仓' }));
  load.mockRejectedValueOnce(new Error('网络连接错误！'));
  await open(load);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getByText('网络连接错误！')).toBeTruthy();
  expect(screen.queryByRole('button', { name: '保存' })).toBeNull();
  await press('刷新');
  expect(screen.getByDisplayValue('一号仓')).toBeTruthy();
  await press('保存');
  expect(save).toHaveBeenCalled();
});

test('a new record is not saved until its fields are valid', async () => {
  await open();
  await press('保存');
  expect(screen.getAllByText('仓库名称信息未完善')).toHaveLength(2);
  expect(save).not.toHaveBeenCalled();

  fill('填写仓库名称', '三号仓');
  expect(screen.getAllByText('仓库名称信息未完善')).toHaveLength(1);
  await press('保存');
  expect(save).toHaveBeenCalledWith({ storageName: '三号仓' });
});

test('all pages are saved together, and a page that lacks a value comes to the front', async () => {
  await draws(
    <FormScreen
      title="仓库"
      pages={[
        { title: '基本信息', fields: { name: { title: '仓库名称' } } },
        { title: '联系人', fields: ({ name }) => ({ phone: { title: '电话', required: name === '总仓' } }) },
      ]}
      save={save}
      onSaved={onSaved}
    />,
  );
  fill('填写仓库名称', '总仓');
  await press('保存');
  expect(save).not.toHaveBeenCalled();
  expect(screen.getByRole('tab', { name: '联系人' })).toBeSelected();
  fill('填写电话', '138');
  await press('保存');
  expect(save).toHaveBeenCalledWith({ name: '总仓', phone: '138' });
});

test('a typed value that the field corrects is not saved by the same press', async () => {
  await draws(
    <FormScreen
      title="仓库"
      fields={{ count: { valueType: 'number', max: 50 } }}
      save={save}
      onSaved={onSaved}
    />,
  );
  const input = screen.getByDisplayValue('0');
  fireEvent(input, 'focus');
  fireEvent.changeText(input, '500');
  await press('保存');
  expect(screen.getByDisplayValue('50')).toBeOnTheScreen();
  expect(save).not.toHaveBeenCalled();
  await press('保存');
  expect(save).toHaveBeenCalledWith({ count: 50 });
});

test('after a lost response, a new record is resent only if the user confirms; after a refusal, at once', async () => {
  await open();
  fill('填写仓库名称', '三号仓');
  const refusal = { status: 200, data: { success: false, desc: '名称已存在' } };
  save.mockRejectedValueOnce(new ApiError('名称已存在', refusal));
  await press('保存');
  save.mockRejectedValueOnce(new ApiError('网络连接错误！'));
  await press('保存');
  expect(save).toHaveBeenCalledTimes(2);

  for (const answer of ['先不提交', '关闭']) {
    await press('保存', answer);
  }
  expect(save).toHaveBeenCalledTimes(2);

  // The next try only shows that the user has to sign in again, and then start again.
  const expired = { status: 200, data: { success: false, code: LOGIN_EXPIRED_CODE } };
  save.mockRejectedValueOnce(new ApiError('登录已失效', expired));
  await press('保存', '仍要提交');
  await open();
  fill('填写仓库名称', '三号仓');
  await press('保存');
  expect(save).toHaveBeenCalledTimes(3);
  await press('仍要提交');
  expect(save).toHaveBeenCalledTimes(4);
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('the next screen opens only once the form is in front again, if another screen has covered it', async () => {
  await open();
  fill('填写仓库名称', '三号仓');
  let answer: (reply: string) => void = () => undefined;
  save.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  await press('保存');
  act(() => navigation.navigate('Message'));
  answer('ok');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onSaved).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('nothing is saved when the user leaves while the record is being checked for changes', async () => {
  const load = jest.fn(() => Promise.resolve({ name: '一号仓' }));
  await open(load);
  let answer: (record: { name: string }) => void = () => undefined;
  load.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  await press('保存');
  expect(screen.queryByTestId('busy')).toBeNull();
  act(() => navigation.navigate('Message'));
  answer({ name: '总仓' });
  await advanceTime(1000);
  expect(screen.queryByText('这份资料刚刚有变化')).toBeNull();
  expect(screen.getByText('已离开，本次没有保存')).toBeOnTheScreen();
  act(() => navigation.goBack());
  await advanceTime(1000);
  expect(save).not.toHaveBeenCalled();

  load.mockReturnValueOnce(
    new Promise((_, reject) => setTimeout(() => reject(new Error('网络连接错误！')), 3000)),
  );
  await press('保存');
  act(() => navigation.navigate('Message'));
  await advanceTime(1000);
  expect(screen.getByText('已离开，本次没有保存')).toBeOnTheScreen();
  // A user who comes back can save again, although the former check is still pending.
  act(() => navigation.goBack());
  await press('保存');
  expect(save).toHaveBeenCalledTimes(1);
  await advanceTime(3200);
  expect(save).toHaveBeenCalledTimes(1);
  for (const text of ['已离开，本次没有保存', '网络连接错误！']) expect(screen.queryByText(text)).toBeNull();
});

test('a custom footer can save in several ways, and failures are passed to `onFailed`', async () => {
  const onFailed = jest.fn();
  const draft = jest.fn(() => Promise.reject(new Error('网络连接错误！')));
  await draws(
    <FormScreen
      title="仓库"
      fields={fields}
      save={save}
      onSaved={onSaved}
      onFailed={onFailed}
      footer={(submit, { city }) => (
        <BottomActionBar
          title="提交"
          onPress={() => submit()}
          subTitle="存草稿"
          subDisabled={!city}
          subOnPress={() => submit({ check: form => form.validateFields(['city']), save: draft })}
        />
      )}
    />,
  );
  expect(screen.getByRole('button', { name: '存草稿' })).toBeDisabled();
  fireEvent.press(screen.getByText('请选择所在城市'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(screen.getByText('长沙'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  await press('提交');
  expect(onFailed).toHaveBeenLastCalledWith('仓库名称信息未完善');
  await press('存草稿');
  expect(draft).toHaveBeenCalledWith({ city: 43 });
  expect(onFailed).toHaveBeenLastCalledWith('网络连接错误！');
  expect(onSaved).not.toHaveBeenCalled();
});

test('navigating back to an open form keeps its input, unless another record is asked for', async () => {
  await open(() => Promise.resolve({ name: '望城仓' }));
  const goTo = (name: string, params?: object) =>
    act(async () => {
      navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
      await jest.advanceTimersByTimeAsync(100);
    });
  fireEvent.changeText(screen.getByDisplayValue('望城仓'), '岳麓仓');
  await goTo('Message');
  await goTo('Warehouse');
  expect(screen.getByDisplayValue('岳麓仓')).toBeOnTheScreen();
  await goTo('Message');
  await goTo('Warehouse', { id: 8 });
  expect(screen.getByDisplayValue('望城仓')).toBeOnTheScreen();
});
