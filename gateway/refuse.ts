import type { User } from './areas/people/users';

/** An answer with `success` false. Its message is what the app's user reads. */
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

/** Refuses users without the permission code. */
export function requireCode(user: User, code: string): void {
  if (!user.codes.includes(code)) refuse('您没有该操作的权限，请联系管理员');
}
