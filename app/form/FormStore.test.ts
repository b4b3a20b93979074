import { delay } from 'es-toolkit';
import { autorun } from 'mobx';
import { ApiError } from '@/api/ApiError';
import type { FormValues, LookUp } from './fields';
import { type Fields, toFieldMap } from './fieldTypes';
import { FormStore } from './FormStore';

const OPTION = { label: 'A', value: 'a', code: 'x' };

test('defaults are submitted by their value, but shown as declared', () => {
  const form = new FormStore({
    value: { valueType: 'picker', defaultValue: OPTION },
    code: { valueType: 'picker', defaultValue: OPTION, itemValue: 'code' },
    whole: { valueType: 'picker', defaultValue: OPTION, returnType: 'object' },
    zero: { valueType: 'number', defaultValue: 0 },
    off: { valueType: 'radio', defaultValue: false },
    text: { defaultValue: '' },
    pictures: { defaultValue: [] },
  });
  expect(form.getData()).toEqual({ value: 'a', code: 'x', whole: OPTION, zero: 0, off: false });
  expect(form.shown.get('value')).toBe(OPTION);
});

test('the error of a field stays until the title of the field changes', async () => {
  const declared = (title: string) => toFieldMap({ merchant: { title, required: true } });
  const form = new FormStore();
  form.registerFields(declared('商户2'));
  await expect(form.validateFields()).rejects.toThrow('商户2信息未完善');
  form.registerFields(declared('商户2'));
  expect(form.failures.has('merchant')).toBe(true);
  form.registerFields(declared('商户1'));
  expect(form.failures.has('merchant')).toBe(false);
});

test('a default does not overwrite a value, nor fill a field that was cleared', () => {
  const fields: Fields = {
    city: { valueType: 'picker', defaultValue: OPTION },
    name: { defaultValue: '新建' },
    day: { valueType: 'date', defaultValue: '2024-03-05' },
  };
  const form = new FormStore({});
  form.setData({ name: '甲' });
  form.registerFields(toFieldMap(fields));
  form.change('city', null);
  form.change('day', null);
  form.registerFields(toFieldMap(fields));
  expect(form.getData()).toEqual({ name: '甲', day: null });
  expect(form.shown.get('city')).toBeNull();

  form.removeData(['city']);
  form.registerFields(toFieldMap(fields));
  expect(form.getData()).toEqual({ name: '甲', day: null, city: 'a' });
});

test.each([
  ['x', 'x'],
  [5, 5],
  [OPTION, 'a'],
  [{ label: '甲、乙', value: [1, 2] }, [1, 2]],
  [null, undefined],
  ['', undefined],
])('a picker that is given %j submits %j', (given, submitted) => {
  const form = new FormStore({ city: { valueType: 'picker' } });
  form.setData({ city: given });
  expect(form.getData().city).toEqual(submitted);
  expect(form.shown.get('city')).toEqual(given);
});

test('submitted values can be set without changing what is shown', () => {
  const form = new FormStore({ name: {} });
  form.setData({ name: '甲', id: 7 });
  form.setFields('count', 0);
  form.setFields({ name: '乙', pictures: [] });
  expect(form.getData()).toEqual({ name: '乙', id: 7, count: 0, pictures: [] });
  expect(form.shown.get('name')).toBe('甲');

  form.resetData({ name: '丙' });
  expect(form.getData()).toEqual({ name: '丙' });
  expect(form.shown.get('name')).toBe('丙');
});

test('texts are submitted without blanks at their ends, but shown as typed', () => {
  const form = new FormStore({
    name: {},
    company: { valueType: 'searchInput' },
    remark: { valueType: 'textArea' },
  });
  for (const field of ['name', 'company', 'remark']) form.change(field, ' 宏远 建设\n');
  expect(form.getData()).toEqual({ name: '宏远 建设', company: '宏远 建设', remark: '宏远 建设' });
  // A user who is typing a second word needs the blank before it.
  expect(form.shown.get('name')).toBe(' 宏远 建设\n');
});

test('texts that the user can’t edit are submitted as they were stored', () => {
  const form = new FormStore({ number: {} });
  const stored = { bank: '工商银行 ', branch: '徐汇支行 ', number: '7号机 ' };
  form.setData(stored);
  // The loaded values lock the number.
  form.registerFields(
    toFieldMap({ bank: { disabled: true }, branch: { editable: false }, number: { editable: false } }),
  );
  expect(form.getData()).toEqual(stored);
});

test('a change only notifies observers of that field', () => {
  const form = new FormStore({ name: {}, phone: {} });
  const drawn: string[] = [];
  for (const key of ['name', 'phone']) autorun(() => drawn.push(`${key} ${String(form.shown.get(key))}`));
  drawn.length = 0;
  form.change('name', '甲');
  form.setFields('phone', '138');
  expect(drawn).toEqual(['name 甲']);
});

test('validation stops at the first invalid field, whose error stays until that field changes', async () => {
  const form = new FormStore({
    hidden: { title: '隐藏', required: true, hidden: true },
    name: { title: '名称' },
    phone: { title: '手机', required: true, hiddenItem: true },
  });
  await expect(form.validateFields()).rejects.toThrow('手机信息未完善');
  expect([...form.failures]).toEqual([['phone', { message: '手机信息未完善' }]]);
  form.change('name', '甲');
  expect(form.failures.size).toBe(1);
  form.change('phone', '13800000001');
  expect(form.failures.size).toBe(0);
  await form.validateFields();
});

test('a picker submits the value of its option, even if it was set before the field was declared, or is 0', () => {
  const form = new FormStore({});
  form.setData({ city: OPTION, name: '甲' });
  form.registerFields(
    toFieldMap({
      city: { valueType: 'picker' },
      no: { valueType: 'picker', defaultValue: { label: '否', value: 0 } },
    }),
  );
  expect(form.getData()).toEqual({ city: 'a', name: '甲', no: 0 });
});

test('a stepper submits the number that it shows', () => {
  const form = new FormStore({
    count: { valueType: 'number', min: 1 },
    amount: { valueType: 'amountInput', min: 2 },
    other: { valueType: 'amountInput', min: 3, hidden: true },
  });
  expect(form.getData()).toEqual({ count: 1, amount: 2 });
  form.setData({ amount: 0 });
  expect(form.getData().amount).toBe(form.shown.get('amount'));
});

test('a change also sets the fields that depend on it, and those that depend on them', () => {
  const form = new FormStore({
    way: { sets: way => ({ model: way === 'DAY' ? 'DRY' : 'WET' }) },
    model: { sets: () => ({ taxRate: null }) },
    taxRate: {},
  });
  form.setData({ way: 'MONTH', model: 'DRY', taxRate: 13 });
  form.change('way', 'DAY');
  expect(form.getData()).toEqual({ way: 'DAY', model: 'DRY', taxRate: 13 });
  form.change('way', 'HOUR');
  expect(form.getData()).toEqual({ way: 'HOUR', model: 'WET', taxRate: null });
});

test('values that arrive late do not overwrite fields that have changed since', () => {
  const form = new FormStore({ name: { defaultValue: '新建' }, phone: {}, city: {} });
  const fillIn = form.expectData();
  form.change('phone', '138');
  form.setData({ city: '长沙' });
  fillIn({ name: '甲', phone: '139', city: '上海', id: 7 });
  expect(form.getData()).toEqual({ name: '甲', phone: '138', city: '长沙', id: 7 });
});

describe('values that are looked up after a choice', () => {
  const refusal = new ApiError('没有签约人', { status: 500, data: { success: false, desc: '没有签约人' } });

  /** Looks up a customer's company, and who signs there. Each request waits until the test answers it. */
  function open(options: Partial<LookUp> = {}) {
    const questions: { chosen: unknown; values: FormValues; answer: (found: unknown) => Promise<void> }[] =
      [];
    const load = (chosen: unknown, values: FormValues) =>
      new Promise((resolve, reject) => {
        const answer = async (found: unknown) => {
          if (found instanceof Error) reject(found);
          else resolve(found);
          await delay(0);
        };
        questions.push({ chosen, values, answer });
      });
    const form = new FormStore({
      customer: { looksUp: { fields: ['company', 'signer'], load, ...options } },
      company: {
        sets: company => ({ rate: `${String(company)}税率` }),
        looksUp: { fields: ['signer'], load },
      },
      signer: {},
      rate: {},
    });
    form.setData({ customer: 'A', company: '甲', signer: '王', rate: '13%' });
    form.change('customer', 'B');
    return { form, questions };
  }

  test('are cleared at once, and later filled in together with what depends on them', async () => {
    const { form, questions } = open();
    expect(form.getData()).toEqual({ customer: 'B', rate: '13%' });
    expect(questions[0]).toMatchObject({
      chosen: 'B',
      values: { customer: 'B', company: '甲', signer: '王' },
    });
    await questions[0]!.answer({ company: '乙', signer: '李' });
    expect(form.getData()).toEqual({ customer: 'B', company: '乙', signer: '李', rate: '乙税率' });
    // The signer isn't looked up again, as the answer already contained one.
    expect(questions).toHaveLength(1);
  });

  test('are set as the answer says, even if they also depend on another value of the answer', async () => {
    const { form, questions } = open();
    await questions[0]!.answer({ company: '乙', signer: '李', rate: '3%' });
    expect(form.getData()).toEqual({ customer: 'B', company: '乙', signer: '李', rate: '3%' });
  });

  test('are restored if the answer leaves them out, also after a second choice', async () => {
    const { form, questions } = open();
    form.change('customer', 'C');
    await questions[0]!.answer({ company: '乙', signer: '李' });
    expect(form.getData()).toEqual({ customer: 'C', rate: '13%' });
    await questions[1]!.answer({ signer: '赵' });
    expect(form.getData()).toEqual({ customer: 'C', company: '甲', signer: '赵', rate: '13%' });
  });

  test('do not overwrite what the user has chosen in the meantime, and no longer delay saving', async () => {
    const { form, questions } = open();
    form.change('company', '丙');
    await questions[1]!.answer({ signer: '孙' });
    await form.validateFields();
    await questions[0]!.answer({ company: '乙', signer: '李' });
    expect(form.getData()).toEqual({ customer: 'B', company: '丙', signer: '孙', rate: '丙税率' });
  });

  test('delay saving until they arrive; look-ups that failed are retried', async () => {
    const { form, questions } = open();
    await questions[0]!.answer(new ApiError('网络连接错误！'));
    expect(form.lookUps.get('customer')?.failure?.message).toBe('网络连接错误！');
    const first = expect(form.validateFields()).rejects.toThrow('网络连接错误！');
    await questions[1]!.answer(new ApiError('网络连接错误！'));
    await first;

    const second = form.validateFields();
    await questions[2]!.answer({ company: '乙', signer: '李' });
    await second;
    expect(form.getData()).toMatchObject({ company: '乙', signer: '李' });
  });

  test('use the `fallback`: at once if the server refuses, on saving if there is no answer', async () => {
    for (const failure of [refusal, new ApiError('网络连接错误！')]) {
      const { form, questions } = open({ fallback: () => ({ signer: '未签约', company: null }) });
      await questions[0]!.answer(failure);
      expect(form.lookUps.size).toBe(failure === refusal ? 0 : 1);
      const saving = form.validateFields();
      await questions[1]?.answer(failure);
      await saving;
      expect(form.getData()).toMatchObject({ customer: 'B', signer: '未签约', company: null });
    }
  });

  test('make the first save fail with `warnBeforeFallback`; the next one retries, then uses the fallback', async () => {
    const lost = new ApiError('网络连接错误！');
    const clock = jest.spyOn(performance, 'now');
    for (const failure of [refusal, lost]) {
      clock.mockReturnValue(0);
      const { form, questions } = open({ fallback: () => ({ signer: '未签约' }), warnBeforeFallback: true });
      await questions[0]!.answer(failure);
      const first = expect(form.validateFields()).rejects.toThrow(failure.message);
      await questions[1]!.answer(failure);
      await first;
      clock.mockReturnValue(400);
      const hurried = expect(form.validateFields()).rejects.toThrow(failure.message);
      await questions[2]!.answer(failure);
      await hurried;
      clock.mockReturnValue(1000);
      const second = form.validateFields();
      await questions[3]!.answer(failure === refusal ? refusal : { signer: '李' });
      await second;
      expect(form.getData()).toMatchObject({ signer: failure === refusal ? '未签约' : '李' });
    }
    clock.mockRestore();
  });

  test('can come with an objection, which stops all saves until the user could read it', async () => {
    const clock = jest.spyOn(performance, 'now').mockReturnValue(0);
    const { form, questions } = open();
    let endTask = () => {};
    form.waitFor(new Promise<void>(resolve => (endTask = resolve)));
    const first = expect(form.validateFields()).rejects.toThrow('签约人已离职');
    clock.mockReturnValue(3000);
    await questions[0]!.answer({ company: '乙', signer: null, objection: '签约人已离职' });
    clock.mockReturnValue(9000);
    endTask();
    await first;
    expect([...form.failures]).toEqual([['customer', { message: '签约人已离职' }]]);

    clock.mockReturnValue(9400);
    await expect(form.validateFields()).rejects.toThrow('签约人已离职');
    clock.mockReturnValue(10_000);
    await form.validateFields();
    expect(form.getData()).toEqual({ customer: 'B', company: '乙', signer: null, rate: '乙税率' });
    clock.mockRestore();
  });

  test('can come with an objection to a row, which also stops a save that is waiting for something else', async () => {
    const clock = jest.spyOn(performance, 'now').mockReturnValue(0);
    const form = new FormStore({ people: { valueType: 'rows', fields: { name: {} } } });
    form.setData({ people: [{ name: '张三' }] });
    let endTask = () => {};
    form.waitFor(new Promise<void>(resolve => (endTask = resolve)));
    const saving = expect(form.validateFields()).rejects.toThrow('还有未完成的台班单');
    clock.mockReturnValue(1000);
    const [row] = form.shown.get('people') as FormStore[];
    row!.showMessage('还有未完成的台班单');
    clock.mockReturnValue(5000);
    endTask();
    await saving;
    clock.mockRestore();
  });

  test('do not delay saving with a `pendingMessage`: it fails with that text, unless another field is invalid', async () => {
    let answer = (_found?: unknown) => {};
    const load = () => new Promise(resolve => (answer = resolve));
    const form = new FormStore({
      card: { looksUp: { load, pendingMessage: '识别中，请稍后提交' } },
      years: { title: '年限', rules: [{ type: 'integer' }] },
    });
    form.change('card', '1.png');
    form.change('years', '2.5');
    await expect(form.validateFields()).rejects.toThrow('年限请输入整数');
    form.change('years', '2');
    await expect(form.validateFields()).rejects.toThrow('识别中，请稍后提交');
    answer();
    await delay(0);
    await form.validateFields();
  });

  test('can be refused altogether, until the user chooses something else', async () => {
    const { form, questions } = open();
    await questions[0]!.answer(new Error('该客户已冻结'));
    await expect(form.validateFields()).rejects.toThrow('该客户已冻结');
    expect(questions).toHaveLength(1);
    form.change('customer', 'C');
    await questions[1]!.answer(() => ({ company: '乙', signer: '李' }));
    await form.validateFields();
  });
});
