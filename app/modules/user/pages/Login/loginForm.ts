import { plainNumber } from '@/form/numbers/plainNumber';

/** The state of the login screen, as a small state machine: mobile step → code step → signed in. */

export type LoginField = 'mobile' | 'imageCode' | 'captcha';
type Texts = Record<LoginField, string>;

export interface LoginForm {
  form: Texts;
  errors: Texts;
  /** A code request or a login request is running. */
  loading: boolean;
  /** The SMS-code row is open and the main button signs in. */
  codeSent: boolean;
}

export type LoginEvent =
  | { type: 'edit'; field: LoginField; text: string }
  /** The number was changed, which requires a new code. */
  | { type: 'restart' }
  | { type: 'refuse'; field: LoginField; message: string }
  | { type: 'askCode' }
  | { type: 'codeSent' }
  | { type: 'codeFailed'; message: string }
  /** The response is for a number that has been changed since. */
  | { type: 'codeTooLate' }
  | { type: 'login' }
  | { type: 'loginFailed'; message: string }
  | { type: 'loggedIn' };

const EMPTY: Texts = { mobile: '', imageCode: '', captcha: '' };

export const emptyLogin: LoginForm = {
  form: EMPTY,
  errors: EMPTY,
  loading: false,
  codeSent: false,
};

/**
 * Copied and autofilled numbers may have blanks, hyphens, full-width digits or the country code. A digit too many leaves
 * a complete number as it was, wherever it is typed.
 */
export function toMobile(text: string, former = ''): string {
  const entered = plainNumber(text).replace(/\D/g, '');
  // Without its first digit, a number such as 18612345678 also begins with 861.
  const digits = entered.length > 11 ? entered.replace(/^86(?=1)/, '') : entered;
  return digits.length > 11 && former.length === 11 ? former : digits.slice(0, 11);
}

export const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text);

export const canSubmit = ({ form, codeSent, loading }: LoginForm) =>
  !loading && form.mobile !== '' && form.imageCode !== '' && (!codeSent || form.captcha !== '');

export function loginReducer(state: LoginForm, event: LoginEvent): LoginForm {
  switch (event.type) {
    case 'edit':
      return { ...state, form: { ...state.form, [event.field]: event.text }, errors: EMPTY };
    case 'restart':
      return { ...state, form: { ...state.form, captcha: '' }, codeSent: false };
    case 'refuse':
      return { ...state, errors: { ...state.errors, [event.field]: event.message } };
    case 'askCode':
    case 'login':
      return { ...state, loading: true };
    case 'codeSent':
      return { ...state, loading: false, codeSent: true, errors: EMPTY };
    case 'codeFailed':
      return { ...state, loading: false, errors: { ...state.errors, imageCode: event.message } };
    case 'codeTooLate':
    case 'loggedIn':
      return { ...state, loading: false };
    case 'loginFailed':
      return { ...state, loading: false, errors: { ...state.errors, captcha: event.message } };
  }
}
