import { canSubmit, emptyLogin, isMobile, type LoginEvent, loginReducer } from './loginForm';

const after = (...events: LoginEvent[]) => events.reduce(loginReducer, emptyLogin);
const edit = (field: 'mobile' | 'imageCode' | 'captcha', text: string): LoginEvent => ({
  type: 'edit',
  field,
  text,
});

const filled = [edit('mobile', '13800000001'), edit('imageCode', '2468')];
const codeStep: LoginEvent[] = [...filled, { type: 'askCode' }, { type: 'codeSent' }];

test('mobile numbers', () => {
  expect(['13800000001', '12800000001', '1380000000', '138000000011'].map(isMobile)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('what the main button needs in each step', () => {
  expect(canSubmit(after(edit('mobile', '1')))).toBe(false);
  expect(canSubmit(after(...filled))).toBe(true);
  expect(canSubmit(after(...filled, { type: 'askCode' }))).toBe(false);
  expect(canSubmit(after(...codeStep))).toBe(false);
  expect(canSubmit(after(...codeStep, edit('captcha', '123456')))).toBe(true);
});

test('a changed number takes the code step back, and an answer that comes too late opens nothing', () => {
  const restarted = after(...codeStep, edit('captcha', '12'), { type: 'restart' });
  expect(restarted).toMatchObject({ codeSent: false, form: { mobile: '13800000001', captcha: '' } });
  const late = after(...filled, { type: 'askCode' }, { type: 'restart' }, { type: 'codeTooLate' });
  expect(late).toMatchObject({ codeSent: false, loading: false, errors: { imageCode: '' } });
});

test('errors stand under their field until the next edit', () => {
  const failed = after(...filled, { type: 'askCode' }, { type: 'codeFailed', message: '错' });
  expect(failed).toMatchObject({ loading: false, codeSent: false, errors: { imageCode: '错' } });
  expect(loginReducer(failed, edit('imageCode', '2')).errors.imageCode).toBe('');
});
