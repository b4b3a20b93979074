import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { draw } from '@tests/draw';
import { Form } from './Form';
import type { FormValues } from './fields';
import type { FieldConfig, Fields } from './fieldTypes';
import type { FormHandle } from './HeldValues';

const onChangeListener = jest.fn();

function open(fields: Fields | ((values: FormValues) => Fields)) {
  const form = createRef<FormHandle>();
  draw(<Form ref={form} fields={fields} onChangeListener={onChangeListener} />);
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

test('a keystroke draws nothing but its own input', () => {
  const drawn: string[] = [];
  const row = (name: string): FieldConfig => ({ title: name, itemViewTip: () => void drawn.push(name) });
  const data = open({ name: row('名称'), code: row('编码') });
  drawn.length = 0;
  fireEvent.changeText(screen.getByPlaceholderText('填写名称'), '甲');
  expect(data()).toEqual({ name: '甲' });
  expect(screen.getByDisplayValue('甲')).toBeTruthy();
  expect(drawn).toEqual([]);
});

test('rows follow what the form submits', async () => {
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

test('a typed number settles when the input is left', () => {
  const data = open({ count: { valueType: 'number', min: 1, max: 10 } });
  const input = screen.getByDisplayValue('0');
  fireEvent.changeText(input, '２5');
  expect(data()).toEqual({ count: 25 });
  fireEvent(input, 'blur');
  expect(data()).toEqual({ count: 10 });
});

test('an amount outside its limits is refused with a message, and the form keeps the last one', async () => {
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
