export interface AmountRules {
  title?: string;
  unit?: string;
  min?: number;
  max?: number;
  /** The message if the maximum is 0, so that nothing can be entered. */
  maxTipText?: string;
}

/** Why a number is refused, or undefined if it is valid. */
export function amountError(value: number | string, rules: AmountRules): string | undefined {
  const { title = '', unit = '', min, max, maxTipText } = rules;
  const number = Number(value);
  if (max !== undefined && max <= 0 && maxTipText) return maxTipText;
  const tooLarge = max !== undefined && number > max;
  const tooSmall = min !== undefined && number < min;
  if (!tooLarge && !tooSmall) return undefined;
  if (min !== undefined && max !== undefined) return `${title}应为${min}~${max}${unit}`;
  return tooLarge ? `${title}应小于${max}${unit}` : `${title}应大于${min}${unit}`;
}

/** The limits in brackets, such as (1~10台); 0 counts as no limit. */
export function amountTip({ min, max, unit = '' }: AmountRules): string {
  if (!min && !max) return '';
  const range = !max ? `大于${min}` : !min ? `小于${max}` : `${min}~${max}`;
  return `(${range}${unit})`;
}
