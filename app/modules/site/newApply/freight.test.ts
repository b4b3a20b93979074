import { checkField } from '@/form/validateFormFields';
import { agreedFreight, freightHint, freightRules } from './freight';

test.each([
  ['0', undefined],
  ['0.5', undefined],
  ['12.34', undefined],
  ['10000000', undefined],
  ['00', '往返运费最多两位小数'],
  ['01', '往返运费最多两位小数'],
  ['1.234', '往返运费最多两位小数'],
  ['-1', '往返运费输入数字'],
  ['1e3', '往返运费输入数字'],
  ['1 0', '往返运费输入数字'],
  ['10000000.01', '往返运费金额范围为0元-10000000元'],
])('the check of the freight %s returns %s', async (typed, message) => {
  const check = checkField({ rules: freightRules }, typed, {});
  await (message ? expect(check).rejects.toThrow(message) : expect(check).resolves.toBeUndefined());
});

const same = {
  sameAddress: true,
  sameDeviceCount: true,
  sameDeviceNumber: true,
  defaultLogisticsAmount: 800,
};

test.each([
  [same, 800, undefined],
  [{ ...same, sameDeviceNumber: false }, undefined, '设备台量'],
  [{ ...same, sameDeviceCount: false }, undefined, '设备台量'],
  [{ ...same, sameAddress: false }, undefined, '用车地址'],
  [undefined, undefined, '用车地址'],
])('the agreed freight applies only if nothing differs from the order', (reply, amount, differs) => {
  expect(agreedFreight(reply)).toBe(amount);
  const hint = freightHint(reply);
  if (differs) expect(hint).toContain(differs);
  else expect(hint).toBeUndefined();
});
