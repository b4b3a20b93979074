import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text, type TextInputProps } from 'react-native';
import { ApiError } from '@/api/ApiError';
import { renderWithProviders } from '@tests/renderWithProviders';
import { ScrollToView } from '@/VyComponent/base/ScrollToView';
import { Form, type FormProps } from './Form';
import type { FormValues, CustomWidgetProps, WidgetProps } from './fields';
import type { FieldConfig, Fields } from './fieldTypes';
import type { FormHandle } from './FormStore';
import { MarkedPart } from './custom/MarkedPart';
import { PartError } from './custom/PartError';

const onChangeListener = jest.fn();

const form = createRef<FormHandle>();

function open(fields: FormProps<Fields>['fields']) {
  renderWithProviders(<Form ref={form} fields={fields} onChangeListener={onChangeListener} />);
  return () => form.current?.getData();
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 14, 7) });
  onChangeListener.mockClear();
});

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};

test.each<[FieldConfig, string[], unknown]>([
  [{ valueType: 'date' }, ['请选择日期', '3日', '确定'], '2024-03-03'],
  [{ valueType: 'date', showTime: true, minuteInterval: 15 }, ['请选择日期', '确定'], '2024-03-05 14:00:00'],
  [{ valueType: 'date', maxDate: '2024-02-29' }, ['请选择日期', '确定'], '2024-02-29'],
  [
    { valueType: 'date', onlyTime: true, defaultValue: '2024-03-04 07:15' },
    ['2024-03-04 07:15', '确定'],
    '2024-03-04 07:15',
  ],
  [
    { valueType: 'date', showTime: true, defaultValue: '2022-03-04 07:15:00' },
    ['2022-03-04 07:15:00', '确定'],
    '2022-03-04 07:15:00',
  ],
  [{ valueType: 'time', defaultValue: '8:5' }, ['8:5', '确定'], '08:05'],
  [{ valueType: 'timeRange' }, ['选择结束时间', '18时', '确定'], { endTime: '18:00' }],
  [
    {
      valueType: 'radio',
      options: [
        { label: '提供', value: true },
        { label: '不提供', value: false },
      ],
    },
    ['不提供'],
    false,
  ],
  [{ valueType: 'number', defaultValue: 0.1, step: 0.2 }, ['+'], 0.3],
  [{ valueType: 'amountInput', title: '台量', min: 1, max: 2 }, ['+', '+'], 2],
  [
    { valueType: 'picker', options: [{ label: '长沙', value: 43 }], title: '城市' },
    ['请选择城市', '长沙'],
    43,
  ],
])('%j after presses on %j submits %j', async (field, presses, submitted) => {
  const data = open({ field });
  for (const text of presses) await press(text);
  expect(data()).toEqual({ field: submitted });
  expect(onChangeListener).toHaveBeenCalledTimes(1);
});

test('typing re-renders only the input that is typed into', () => {
  const drawn: string[] = [];
  const row = (name: string): FieldConfig => ({ title: name, itemViewTip: () => void drawn.push(name) });
  const data = open({ name: row('名称'), code: row('编码') });
  drawn.length = 0;
  fireEvent.changeText(screen.getByPlaceholderText('填写名称'), '甲');
  expect(data()).toEqual({ name: '甲' });
  expect(screen.getByDisplayValue('甲')).toBeTruthy();
  expect(drawn).toEqual([]);
});

test('in a list of rows, typing re-renders only that input, too', async () => {
  const drawn: string[] = [];
  const bearer: FieldConfig = { title: '承担方', itemViewTip: () => void drawn.push('承担方') };
  const data = open({
    costs: { valueType: 'rows', add: '添加费用', fields: { money: { title: '金额' }, bearer } },
  });
  await press('添加费用');
  drawn.length = 0;
  fireEvent.changeText(screen.getByPlaceholderText('填写金额'), '5');
  expect(data()).toEqual({ costs: [{ money: '5' }] });
  expect(drawn).toEqual([]);
});

test('fields can depend on the values of the form', async () => {
  const data = open(({ mode }) => ({
    mode: { title: '方式', valueType: 'radio', options: ['到访', '其他'], defaultValue: '到访' },
    reason: { title: '说明', hidden: mode !== '其他' },
  }));
  expect(screen.queryByText('说明')).toBeNull();
  await press('其他');
  fireEvent.changeText(screen.getByPlaceholderText('填写说明'), '电话');
  expect(data()).toEqual({ mode: '其他', reason: '电话' });
  await press('到访');
  expect(screen.queryByText('说明')).toBeNull();
});

test('a typed number is brought within its limits when the input loses the focus', () => {
  const data = open({ count: { valueType: 'number', min: 1, max: 10 } });
  const input = screen.getByDisplayValue('1');
  fireEvent.changeText(input, '２5');
  expect(data()).toEqual({ count: 25 });
  fireEvent(input, 'blur');
  expect(data()).toEqual({ count: 10 });
});

test('an amount outside its limits shows a message, and the form keeps the last valid one', async () => {
  const data = open({ count: { title: '台量', valueType: 'amountInput', min: 1, max: 10, defaultValue: 5 } });
  const input = screen.getByDisplayValue('5');
  fireEvent.changeText(input, '');
  fireEvent.changeText(input, '12');
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.getByText('台量应为1~10')).toBeTruthy();
  expect(screen.getByDisplayValue('12')).toBeTruthy();
  expect(data()).toEqual({ count: 5 });
  fireEvent(input, 'blur');
  expect(data()).toEqual({ count: 10 });
});

test('fields keep their order, even if their keys are numbers', () => {
  open([
    { category: { title: '品类' } },
    { 12: { title: '斗容' } },
    { 3: { title: '吨位' } },
    { brand: { title: '品牌' } },
  ]);
  expect(
    screen.getAllByPlaceholderText(/^填写/).map(input => (input.props as TextInputProps).placeholder),
  ).toEqual(['填写品类', '填写斗容', '填写吨位', '填写品牌']);
});

test('a list has rows of fields, which can be added, removed and validated', async () => {
  const data = open({
    tiers: {
      valueType: 'rows',
      add: '添加档位',
      max: 2,
      fields: (_, number) => ({
        days: { title: `档位${number}`, required: true },
        count: { title: '台量', valueType: 'number', min: 1 },
      }),
      beforeRemove: (_, count) => count > 1,
    },
  });
  await press('添加档位');
  await press('添加档位');
  expect(screen.queryByText('添加档位')).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText('填写档位1'), '30');
  fireEvent.changeText(screen.getByPlaceholderText('填写档位2'), '60');
  expect(data()).toEqual({
    tiers: [
      { days: '30', count: 1 },
      { days: '60', count: 1 },
    ],
  });

  fireEvent.press(screen.getAllByText('删除')[0]!);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByDisplayValue('60')).toBe(screen.getByPlaceholderText('填写档位1'));
  await press('删除');
  fireEvent.changeText(screen.getByDisplayValue('60'), '');
  await act(() => expect(form.current?.validateFields()).rejects.toThrow('档位1信息未完善'));
  expect(screen.getByText('档位1信息未完善')).toBeOnTheScreen();

  await press('添加档位');
  fireEvent.changeText(screen.getByPlaceholderText('填写档位1'), '30');
  await act(() => expect(form.current?.validateFields()).rejects.toThrow('档位2信息未完善'));
  fireEvent.press(screen.getAllByText('删除')[0]!);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.queryByText('档位2信息未完善')).toBeNull();
});

const two = ['1', '2'].map(id => ({
  id,
  fileId: id,
  fileName: id,
  authorizerName: id,
  url: `https://x/${id}`,
}));

test.each<[FieldConfig, string]>([
  [{ valueType: 'rows', add: '添加', fields: {} }, '删除'],
  [{ valueType: 'image', maxSize: 2 }, '删除1'],
  [{ valueType: 'fileUpload' }, '删除1'],
  [{ valueType: 'multipleSelect' }, '删除1'],
])('a double tap on the delete button removes only one entry of %j', async (field, name) => {
  const data = open({ field: { ...field, defaultValue: two } as FieldConfig });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const [remove] = screen.getAllByRole('button', { name });
  fireEvent(remove!, 'startShouldSetResponderCapture', { nativeEvent: { pageX: 300, pageY: 200 } });
  fireEvent.press(remove!);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(data()?.field).toHaveLength(1);
  expect(screen.getByTestId('finger')).toHaveStyle({ top: 176 });
});

test('a field can have a custom widget', async () => {
  const Choice = ({ value = [], onChange }: WidgetProps<string[]>) => (
    <Text onPress={() => onChange?.([...(value ?? []), '泵车'])}>选择泵车</Text>
  );
  const data = open({
    devices: { valueType: 'custom', content: Choice, required: true, requiredTips: '请选择设备' },
  });
  await act(() => expect(form.current?.validateFields()).rejects.toThrow('请选择设备'));
  expect(screen.getByText('请选择设备')).toBeOnTheScreen();
  await press('选择泵车');
  expect(data()).toEqual({ devices: ['泵车'] });
  expect(screen.queryByText('请选择设备')).toBeNull();
});

test('if only one part of a field is invalid, the page scrolls to that part, not to the whole field', async () => {
  const parts = ['泵车', '吊车'];
  const Cards = ({ form: around, field }: CustomWidgetProps<string[]>) =>
    parts.map(part => (
      <MarkedPart key={part} form={around} field={field} part={part}>
        <Text>{part}</Text>
      </MarkedPart>
    ));
  const showView = jest.fn();
  const fields: Fields = {
    devices: {
      valueType: 'custom',
      content: Cards,
      defaultValue: parts,
      rules: [{ validator: () => Promise.reject(new PartError('吊车信息未完善', '吊车')) }],
    },
  };
  renderWithProviders(
    <ScrollToView value={showView}>
      <Form ref={form} fields={fields} />
    </ScrollToView>,
  );
  await act(() => expect(form.current?.validateFields()).rejects.toThrow('吊车信息未完善'));
  expect(screen.getByText('吊车信息未完善')).toBeOnTheScreen();
  expect(showView).toHaveBeenCalledTimes(1);
});

test('a record is picked on another screen, unless the current one must not be replaced', async () => {
  const mayChange = jest.fn(() => Promise.reject(new Error('商户还有未完成的台班单')));
  const data = open({
    merchant: {
      title: '商户',
      valueType: 'record',
      from: take => take({ id: '7', name: '筑梦租赁', phone: '138' }),
      sets: (merchant: FormValues | null) => ({ phone: merchant?.phone }),
      mayChange,
    },
  });
  await press('请选择商户');
  expect(data()).toEqual({ merchant: '7', phone: '138' });
  await press('筑梦租赁');
  expect(screen.getByText('商户还有未完成的台班单')).toBeOnTheScreen();
  expect(mayChange).toHaveBeenCalledTimes(1);
});

test('a failed look-up shows its error at the field that started it, and can be retried', async () => {
  const load = jest
    .fn<Promise<FormValues>, []>()
    .mockRejectedValueOnce(new ApiError('网络连接错误！'))
    .mockResolvedValue({ phone: '138' });
  const data = open({
    way: {
      title: '方式',
      valueType: 'radio',
      options: ['电话', '到访'],
      looksUp: { fields: ['phone'], load },
    },
    phone: { title: '电话号码' },
  });
  await press('电话');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await press('重试');
  expect(screen.queryByText('网络连接错误！')).toBeNull();
  expect(data()).toEqual({ way: '电话', phone: '138' });
});

test('values that are looked up for a row become part of the list', async () => {
  const load = () => Promise.resolve({ phone: '138' });
  const data = open({
    people: {
      valueType: 'rows',
      add: '添加人员',
      fields: {
        way: { valueType: 'radio', options: ['电话', '到访'], looksUp: { fields: ['phone'], load } },
        phone: { title: '电话号码' },
      },
    },
  });
  await press('添加人员');
  await press('电话');
  expect(data()).toEqual({ people: [{ way: '电话', phone: '138' }] });
});

test('saving waits until it is clear whether a row may be removed, and fails with the reason if not', async () => {
  let allow: (allowed: boolean | Promise<boolean>) => void = () => {};
  const data = open({
    people: {
      valueType: 'rows',
      add: '添加人员',
      fields: (_, number) => ({ name: { title: `姓名${number}` } }),
      beforeRemove: () => new Promise<boolean>(resolve => (allow = resolve)),
    },
  });
  await press('添加人员');
  fireEvent.changeText(screen.getByPlaceholderText('填写姓名1'), '张三');
  await press('删除');
  const refused = expect(form.current?.validateFields()).rejects.toThrow('还有未完成的台班单');
  allow(Promise.reject(new Error('还有未完成的台班单')));
  await act(() => refused);

  await press('删除');
  await press('添加人员');
  fireEvent.changeText(screen.getByPlaceholderText('填写姓名2'), '李四');
  const saved = jest.fn();
  void form.current?.validateFields().then(() => void saved(data()));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(saved).not.toHaveBeenCalled();
  allow(true);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(saved).toHaveBeenCalledWith({ people: [{ name: '李四' }] });
});
