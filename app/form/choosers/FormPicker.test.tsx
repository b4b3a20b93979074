import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderWithProviders } from '@tests/renderWithProviders';
import { Form, type FormProps } from '../Form';
import type { Fields } from '../fieldTypes';
import type { FormHandle } from '../FormStore';

const pass = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await pass(300);
};

function drawForm(fields: FormProps<Fields>['fields']) {
  jest.useFakeTimers();
  const form = createRef<FormHandle>();
  renderWithProviders(<Form ref={form} fields={fields} />);
  return () => form.current?.getData();
}

const COSTS = ['运费', '油费、水费', '保险'].map((costName, id) => ({ id, costName }));

test('a single choice: a tap chooses an option, the cross clears it', async () => {
  const onChange = jest.fn();
  const data = drawForm({
    status: {
      title: '状态',
      valueType: 'picker',
      options: ['A', 'B'].map(value => ({ value, label: value })),
      onChange,
    },
  });
  await press('请选择状态');
  await press('B');
  expect(data()).toEqual({ status: 'B' });
  fireEvent.press(screen.getByLabelText('清除状态'));
  expect(data()?.status).toBeUndefined();
  expect(onChange.mock.calls.map(([option]: unknown[]) => option)).toEqual([
    { value: 'B', label: 'B' },
    null,
  ]);
  expect(screen.getByText('请选择状态')).toBeVisible();
});

test('a multiple choice is limited to `maxSize`, and shows what is chosen when it is opened again', async () => {
  const data = drawForm({
    costs: {
      title: '费用',
      valueType: 'picker',
      pickerType: 'multiple',
      maxSize: 2,
      options: COSTS,
      itemKey: 'costName',
      itemValue: 'id',
    },
  });
  await press('请选择费用');
  await press('保险');
  await press('运费');
  await press('油费、水费');
  expect(screen.getByText('至多选择2项！')).toBeVisible();
  await press('运费');
  await press('油费、水费');
  await press('确定');
  expect(data()).toEqual({ costs: [2, 1] });
  await press('保险、油费、水费');
  const chosen = screen.getAllByRole('menuitem', { selected: true });
  expect(chosen).toHaveLength(2);
});

test.each([
  ['an option with the same code in another branch is a different choice', ['1', '7'], 1],
  ['if the value is only the last code of a path, any option with that code is the same choice', '7', 0],
])('a tree: %s', async (_case, value, changes) => {
  const onChange = jest.fn();
  const children = [{ id: '7', label: '其他' }];
  drawForm({
    kind: {
      title: '类',
      valueType: 'picker',
      type: 'multi',
      options: ['1', '2'].map(id => ({ id, label: `第${id}类`, children })),
      defaultValue: { label: '原', value },
      onChange,
    },
  });
  await press('原');
  await press('第2类');
  await press('其他');
  expect(onChange).toHaveBeenCalledTimes(changes);
});

test.each([
  ['without options', undefined],
  ['when the server has none', () => Promise.resolve(undefined)],
])('%s, a press shows a message', async (_when, load) => {
  drawForm({ project: { title: '工程', valueType: 'picker', load } });
  await press('请选择工程');
  expect(screen.getByText('暂无可选项！')).toBeVisible();
});

test.each([
  ['picker' as const, '请选择费用'],
  ['radio' as const, '选项加载失败，点击重试'],
])('a press on a %s retries if its options could not be loaded', async (valueType, offer) => {
  const load = jest.fn(() => Promise.resolve(COSTS));
  load.mockRejectedValueOnce(new Error('网络连接错误！')).mockRejectedValueOnce(new Error('网络连接错误！'));
  const data = drawForm({
    cost: { title: '费用', valueType, itemKey: 'costName', itemValue: 'id', load },
  });
  await pass(0);
  await press(offer);
  expect(screen.getByText('网络连接错误！')).toBeVisible();
  await press(offer);
  await press('保险');
  expect(data()).toEqual({ cost: 2 });
});

test('options are reloaded when a field that they depend on changes, and outdated ones are never offered', async () => {
  const answers: Record<string, (options: object[]) => void> = {};
  const load = (query?: { customer?: string }) =>
    new Promise<object[]>(resolve => (answers[query?.customer ?? ''] = resolve));
  const contract = (name: string) => [{ label: name, value: name }];
  const data = drawForm(({ customer }) => ({
    customer: { title: '客户' },
    contract: { title: '合同', valueType: 'picker', load, query: { customer } },
  }));
  fireEvent.changeText(screen.getByPlaceholderText('填写客户'), '甲');
  await pass(0);
  fireEvent.changeText(screen.getByPlaceholderText('填写客户'), '乙');
  await press('请选择合同');
  answers['乙']!(contract('乙的合同'));
  answers['甲']!(contract('甲的合同'));
  await pass(300);
  expect(screen.queryByText('甲的合同')).toBeNull();
  await press('乙的合同');
  expect(data()).toEqual({ customer: '乙', contract: '乙的合同' });
});

test('options that load late do not open when the user has moved on to something else', async () => {
  const answers: (() => void)[] = [];
  const late = (label: string) => () =>
    new Promise<object[]>(resolve => answers.push(() => resolve([{ label, value: label }])));
  drawForm({
    level: { title: '级别', valueType: 'picker', load: late('A级') },
    size: { title: '规模', valueType: 'picker', load: late('50人以下') },
    source: { title: '来源', valueType: 'picker', load: late('转介绍') },
    note: { title: '备注' },
  });
  const [level, size, source] = answers;
  const offered = () => screen.queryAllByRole('menuitem').length;
  await press('请选择级别');
  await press('请选择规模');
  level!();
  await pass(300);
  expect(offered()).toBe(0);
  size!();
  await pass(300);
  expect(screen.getByText('50人以下')).toBeVisible();
  await press('50人以下');

  await press('请选择来源');
  fireEvent(screen.getByPlaceholderText('填写备注'), 'focus');
  source!();
  await pass(300);
  expect(offered()).toBe(0);
});
