import type { Amount } from './paymentKinds';

/** Returns why the amount isn't valid, or nothing if it is. */
export function amountProblem(text: string, highest?: Amount): string | undefined {
  if (!text) return '请设置金额';
  if (!/^\d+(\.\d+)?$/.test(text)) return '输入数字';
  if (!/^([1-9]\d*|0)(\.\d{1,2})?$/.test(text)) return '最多两位小数';
  const amount = Number(text);
  if (highest != null && amount > Number(highest)) return `最大输入金额为${highest}`;
  if (amount <= 0 || amount > 100_000) return '金额范围为0.01元-100000元';
}
