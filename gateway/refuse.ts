import dayjs from 'dayjs';
import type { User } from './areas/people/users';

/** Thrown to answer a request with `success: false`. The app shows `desc` to the user. */
export class Refusal extends Error {
  constructor(
    readonly desc: string,
    readonly code: number,
  ) {
    super(desc);
  }
}

export function refuse(desc: string, code = 400): never {
  throw new Refusal(desc, code);
}

/** Refuses a call that leaves one of the fields empty: `requireFields(form, { mobile: '手机号' })`. */
export function requireFields<Data extends object>(
  data: Data,
  labels: { [Field in keyof Data]?: string },
): void {
  for (const field of Object.keys(labels) as (keyof Data)[]) {
    const value = data[field];
    const empty = value == null || value === '' || (Array.isArray(value) && !value.length);
    if (empty) refuse(`${labels[field]}不能为空`);
  }
}

/** Refuses users who hold none of the permission codes. */
export function requirePermission(user: User, ...codes: string[]): void {
  if (!codes.some(code => user.codes.includes(code))) refuse('您没有该操作的权限，请联系管理员');
}

/** Refuses an invalid mobile number. An empty one passes. */
export function requireMobile(number: string | undefined, label: string): void {
  if (number && !/^1[3-9]\d{9}$/.test(number)) refuse(`${label}不是有效的手机号`);
}

/** Refuses an invalid identity card number, whose digits 7 to 14 are a date of birth. An empty one passes. */
export function requireIdCardNumber(number: string | undefined): void {
  if (!number) return;
  const [, ...birthday] = /^[1-9]\d{5}(\d{4})(\d{2})(\d{2})\d{3}[\dXx]$/.exec(number) ?? [];
  const date = birthday.join('-');
  const isPossible = dayjs(date).format('YYYY-MM-DD') === date && dayjs(date).isBefore(dayjs());
  if (!isPossible) refuse('请输入正确的身份证号码');
}
