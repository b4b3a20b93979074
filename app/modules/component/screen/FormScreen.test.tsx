import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Fields } from '@/form/fieldTypes';
import { draw } from '@tests/draw';
import { FormScreen } from './FormScreen';

const Stack = createNativeStackNavigator();

const fields = {
  name: { title: '仓库名称', required: true },
  city: { title: '所在城市', valueType: 'picker', options: [{ label: '长沙', value: 43 }] },
} satisfies Fields;

const save = jest.fn(() => Promise.resolve('ok'));
const onSaved = jest.fn();

async function open(load?: () => Promise<object>) {
  const Screen = () => (
    <FormScreen
      title="仓库"
      fields={fields}
      id={load && 7}
      load={load}
      request={({ name, ...rest }) => ({ ...rest, storageName: name })}
      save={save}
      onSaved={onSaved}
    />
  );
  draw(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Warehouse" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
}

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('a record is saved with its id and what the form does not show, once it has loaded', async () => {
  let arrive: (record: object) => void = () => undefined;
  await open(() => new Promise(resolve => (arrive = resolve)));
  await press('保存');
  expect(save).not.toHaveBeenCalled();

  arrive({ name: '一号仓', city: 43, version: 2 });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByText('长沙')).toBeTruthy();
  fireEvent.changeText(screen.getByDisplayValue('一号仓'), '二号仓');
  await press('保存');
  const sent = { id: 7, storageName: '二号仓', city: 43, version: 2 };
  expect(save).toHaveBeenCalledWith(sent);
  expect(onSaved).toHaveBeenCalledWith('ok', sent);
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

  fireEvent.changeText(screen.getByPlaceholderText('填写仓库名称'), '三号仓');
  expect(screen.getAllByText('仓库名称信息未完善')).toHaveLength(1);
  await press('保存');
  expect(save).toHaveBeenCalledWith({ storageName: '三号仓' });
});
