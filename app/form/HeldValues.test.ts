import { autorun } from 'mobx';
import type { Fields } from './fieldTypes';
import { HeldValues } from './HeldValues';

const OPTION = { label: 'A', value: 'a', code: 'x' };

test('defaults are submitted by their value and shown as they are', () => {
  const held = new HeldValues({
    value: { valueType: 'picker', defaultValue: OPTION },
    code: { valueType: 'picker', defaultValue: OPTION, itemValue: 'code' },
    whole: { valueType: 'picker', defaultValue: OPTION, returnType: 'object' },
    zero: { valueType: 'number', defaultValue: 0 },
    off: { valueType: 'radio', defaultValue: false },
    text: { defaultValue: '' },
    pictures: { defaultValue: [] },
  });
  expect(held.getData()).toEqual({ value: 'a', code: 'x', whole: OPTION, zero: 0, off: false });
  expect(held.shown.get('value')).toBe(OPTION);
});

test('a value that is held wins over a default, a cleared one too', () => {
  const fields: Fields = {
    city: { valueType: 'picker', defaultValue: OPTION },
    name: { defaultValue: '新建' },
    day: { valueType: 'date', defaultValue: '2024-03-05' },
  };
  const held = new HeldValues({});
  held.setData({ name: '甲' });
  held.declare(fields);
  held.put('city', null);
  held.put('day', null);
  held.declare({ ...fields });
  expect(held.getData()).toEqual({ name: '甲', day: null });
  expect(held.shown.get('city')).toBeNull();

  held.removeData(['city']);
  held.declare({ ...fields });
  expect(held.getData()).toEqual({ name: '甲', day: null, city: 'a' });
});

test.each([
  ['x', 'x'],
  [5, 5],
  [OPTION, 'a'],
  [{ label: '甲、乙', value: [1, 2] }, [1, 2]],
  [null, undefined],
  ['', undefined],
])('a picker that is given %j submits %j', (given, submitted) => {
  const held = new HeldValues({ city: { valueType: 'picker' } });
  held.setData({ city: given });
  expect(held.getData().city).toEqual(submitted);
  expect(held.shown.get('city')).toEqual(given);
});

test('what is submitted can be set apart from what is shown', () => {
  const held = new HeldValues({ name: {} });
  held.setData({ name: '甲', id: 7 });
  held.setFields('count', 0);
  held.setFields({ name: '乙', pictures: [] });
  expect(held.getData()).toEqual({ name: '乙', id: 7, count: 0, pictures: [] });
  expect(held.shown.get('name')).toBe('甲');

  held.resetData({ name: '丙' });
  expect(held.getData()).toEqual({ name: '丙' });
  expect(held.shown.get('name')).toBe('丙');
});

test('a change reaches those who show that field, and nobody else', () => {
  const held = new HeldValues({ name: {}, phone: {} });
  const drawn: string[] = [];
  for (const key of ['name', 'phone']) autorun(() => drawn.push(`${key} ${String(held.shown.get(key))}`));
  drawn.length = 0;
  held.put('name', '甲');
  held.setFields('phone', '138');
  expect(drawn).toEqual(['name 甲']);
});

test('validation stops at the first failing field and remembers it until that field changes', async () => {
  const held = new HeldValues({
    hidden: { title: '隐藏', required: true, hidden: true },
    name: { title: '名称' },
    phone: { title: '手机', required: true, hiddenItem: true },
  });
  await expect(held.validateFields()).rejects.toThrow('手机信息未完善');
  expect([...held.failures]).toEqual([['phone', { message: '手机信息未完善' }]]);
  held.put('name', '甲');
  expect(held.failures.size).toBe(1);
  held.put('phone', '13800000001');
  expect(held.failures.size).toBe(0);
  await held.validateFields();
});
