import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { draw } from '@tests/renderWithProviders';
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
  draw(<Form ref={form} fields={fields} />);
  return () => form.current?.getData();
}

const COSTS = ['运费', '油费、水费', '保险'].map((costName, id) => ({ id, costName }));

test('one option: a tap chooses it, the cross takes it away', async () => {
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

test('several options: no more than the limit, and what is chosen shows again', async () => {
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
  ['what has the same code under another branch is another choice', ['1', '7'], 1],
  ['where only the end of the way is known, that says it all', '7', 0],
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
])('%s a press says so', async (_when, load) => {
  drawForm({ project: { title: '工程', valueType: 'picker', load } });
  await press('请选择工程');
  expect(screen.getByText('暂无可选项！')).toBeVisible();
});

test.each([
  ['picker' as const, '请选择费用'],
  ['radio' as const, '选项加载失败，点击重试'],
])('options of a %s that could not be had are asked for again by a press', async (valueType, offer) => {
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

test('options follow the fields that they depend on, and none of a former state is offered', async () => {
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

test('options that come late open for nobody who has turned to something else', async () => {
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
