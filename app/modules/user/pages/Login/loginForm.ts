/** What the login screen holds, as a small state machine: mobile step → code step → signed in. */

export type Field = 'mobile' | 'imageCode' | 'captcha';
type Texts = Record<Field, string>;

export interface LoginForm {
  form: Texts;
  errors: Texts;
  /** A code request or a login request is running. */
  loading: boolean;
  /** The SMS-code row is open and the main button signs in. */
  codeSent: boolean;
  /** Seconds before the code may be asked for again. */
  countdown: number;
  /** Number of the code request that is running; 0 when none is. An answer to any other comes too late. */
  asking: number;
}

export type LoginEvent =
  | { type: 'edit'; field: Field; text: string }
  | { type: 'refuse'; field: Field; message: string }
  | { type: 'askCode'; request: number }
  | { type: 'codeSent'; request: number }
  | { type: 'codeFailed'; request: number; message: string }
  | { type: 'tick' }
  | { type: 'login' }
  | { type: 'loginFailed'; message: string }
  | { type: 'loggedIn' };

const EMPTY: Texts = { mobile: '', imageCode: '', captcha: '' };
const SECONDS = 60;

export const emptyLogin: LoginForm = {
  form: EMPTY,
  errors: EMPTY,
  loading: false,
  codeSent: false,
  countdown: 0,
  asking: 0,
};

export const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text);

/** A code is on its way or was sent less than a minute ago. */
export const codePending = ({ asking, countdown }: LoginForm) => asking > 0 || countdown > 0;

export const canSubmit = ({ form, codeSent, loading }: LoginForm) =>
  !loading && form.mobile !== '' && form.imageCode !== '' && (!codeSent || form.captcha !== '');

export function loginReducer(state: LoginForm, event: LoginEvent): LoginForm {
  switch (event.type) {
    case 'edit': {
      const edited = { ...state, form: { ...state.form, [event.field]: event.text }, errors: EMPTY };
      // The code belongs to the number it was sent to.
      if (event.field !== 'mobile' || !codePending(state)) return edited;
      return { ...edited, form: { ...edited.form, captcha: '' }, codeSent: false, countdown: 0, asking: 0 };
    }
    case 'refuse':
      return { ...state, errors: { ...state.errors, [event.field]: event.message } };
    case 'askCode':
      return { ...state, loading: true, asking: event.request };
    case 'codeSent':
      if (event.request !== state.asking) return { ...state, loading: false };
      return { ...state, loading: false, asking: 0, countdown: SECONDS, codeSent: true, errors: EMPTY };
    case 'codeFailed':
      if (event.request !== state.asking) return { ...state, loading: false };
      return { ...state, loading: false, asking: 0, errors: { ...state.errors, imageCode: event.message } };
    case 'tick':
      return { ...state, countdown: Math.max(0, state.countdown - 1) };
    case 'login':
      return { ...state, loading: true };
    case 'loginFailed':
      return { ...state, loading: false, errors: { ...state.errors, captcha: event.message } };
    case 'loggedIn':
      return { ...state, loading: false, countdown: 0 };
  }
}
