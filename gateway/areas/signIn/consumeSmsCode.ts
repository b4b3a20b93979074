import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';

const SMS_CODE = '123456';

/** Checks an SMS code. It's valid only once, and only for the number that it was sent to. */
export function consumeSmsCode(model: Model, mobile: string, code: string): void {
  if (code !== SMS_CODE || !model.smsRecipients.delete(mobile)) refuse('验证码错误或已失效');
}
