import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ApiError } from '@/api/ApiError';
import { PROMPT_RESULT_CODE } from '@/api/replyCodes';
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

test('a record is saved with its id and what the form does not show, once it has loaded', async () => {
  let arrive: (record: object) => void = () => undefined;
  const stored = new Promise<object>(resolve => (arrive = resolve));
  await open(() => stored);
  expect(screen.queryByRole('button', { name: '保存' })).toBeNull();

  // Whoever has tapped on 编辑 once more doesn't save what they have not seen.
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

describe('somebody else has changed the record meanwhile', () => {
  const begun = { name: '一号仓', city: 43, phone: '138', version: 2 };

  async function edits(change: object) {
    const server = { record: begun as object };
    await open(() => Promise.resolve(server.record));
    fireEvent.changeText(screen.getByDisplayValue('一号仓'), '二号仓');
    server.record = { ...begun, ...change };
    await press('保存');
    return server;
  }

  test('what nobody enters goes back as it is by now', async () => {
    await edits({ phone: null, version: 3 });
    expect(save).toHaveBeenCalledWith({ id: 7, storageName: '二号仓', city: 43, version: 3 });
  });

  test('one of the two versions is saved, as the user decides; a colleague is never asked about the same', async () => {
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
    // The answer was lost; the next try is no news to its own user, whether the first has arrived or not.
    server.record = { ...begun, name: '二号仓 ', version: 4 };
    await press('保存');
    expect(save).toHaveBeenLastCalledWith({ ...own, version: 4 });
    expect(onSaved).toHaveBeenCalledTimes(1);

    // The form is still open.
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

  test('it was the user, whose first save left out what is asked for again, or was refused with a way to go on', async () => {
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

test('a record that failed to load can be loaded again, not saved', async () => {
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

test('a new record stays on the screen until its fields are in order', async () => {
  await open();
  await press('保存');
  expect(screen.getAllByText('仓库名称信息未完善')).toHaveLength(2);
  expect(save).not.toHaveBeenCalled();

  fill('填写仓库名称', '三号仓');
  expect(screen.getAllByText('仓库名称信息未完善')).toHaveLength(1);
  await press('保存');
  expect(save).toHaveBeenCalledWith({ storageName: '三号仓' });
});

test('pages are saved as one, and the one that lacks something comes to the front', async () => {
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

test('a typed value that is refused is not saved by the same press', async () => {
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

test('a new record whose answer was lost is not sent again without asking; after a refusal it is', async () => {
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
  await press('保存', '仍要提交');
  expect(save).toHaveBeenCalledTimes(3);
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('a save leads on only from the front: another screen may have opened over the form', async () => {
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

test('who goes elsewhere while the record is looked at once more has changed their mind about saving it', async () => {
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
  // Whoever comes back saves anew, though that answer hasn't come.
  act(() => navigation.goBack());
  await press('保存');
  expect(save).toHaveBeenCalledTimes(1);
  await advanceTime(3200);
  expect(save).toHaveBeenCalledTimes(1);
  for (const text of ['已离开，本次没有保存', '网络连接错误！']) expect(screen.queryByText(text)).toBeNull();
});

test('a foot of its own saves in several ways, once there is something to save; a failure is told as asked', async () => {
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

test('a way back to an open form that asks for another record begins anew', async () => {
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
