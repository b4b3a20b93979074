import { canSubmit, codePending, emptyLogin, isMobile, type LoginEvent, loginReducer } from './loginForm';

const after = (...events: LoginEvent[]) => events.reduce(loginReducer, emptyLogin);
const edit = (field: 'mobile' | 'imageCode' | 'captcha', text: string): LoginEvent => ({
  type: 'edit',
  field,
  text,
});

const filled = [edit('mobile', '13800000001'), edit('imageCode', '2468')];
const codeStep: LoginEvent[] = [...filled, { type: 'askCode', request: 1 }, { type: 'codeSent', request: 1 }];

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
  expect(canSubmit(after(...filled, { type: 'askCode', request: 1 }))).toBe(false);
  expect(canSubmit(after(...codeStep))).toBe(false);
  expect(canSubmit(after(...codeStep, edit('captcha', '123456')))).toBe(true);
});

test('a sent code counts down from 60 and may then be asked for again', () => {
  const ticks = (count: number) => Array<LoginEvent>(count).fill({ type: 'tick' });
  expect(after(...codeStep)).toMatchObject({ codeSent: true, countdown: 60, loading: false });
  expect(codePending(after(...codeStep, ...ticks(59)))).toBe(true);
  const over = after(...codeStep, ...ticks(60));
  expect(codePending(over)).toBe(false);
  expect(over.codeSent).toBe(true);
});

test('another number while the countdown runs takes the code step back; afterwards it keeps it', () => {
  const typed = [...codeStep, edit('captcha', '12')];
  expect(after(...typed, edit('mobile', '139'))).toMatchObject({
    codeSent: false,
    countdown: 0,
    form: { mobile: '139', captcha: '' },
  });
  const late = Array<LoginEvent>(60).fill({ type: 'tick' });
  expect(after(...typed, ...late, edit('mobile', '139'))).toMatchObject({
    codeSent: true,
    form: { captcha: '12' },
  });
});

test('an answer for a number that was changed meanwhile opens nothing', () => {
  const changed: LoginEvent[] = [...filled, { type: 'askCode', request: 1 }, edit('mobile', '139')];
  expect(after(...changed, { type: 'codeSent', request: 1 })).toMatchObject({
    codeSent: false,
    loading: false,
  });
  expect(after(...changed, { type: 'codeFailed', request: 1, message: 'x' }).errors.imageCode).toBe('');
});

test('errors stand under their field until the next edit', () => {
  const failed = after(
    ...filled,
    { type: 'askCode', request: 1 },
    { type: 'codeFailed', request: 1, message: '错' },
  );
  expect(failed).toMatchObject({ loading: false, codeSent: false, errors: { imageCode: '错' } });
  expect(codePending(failed)).toBe(false);
  expect(loginReducer(failed, edit('imageCode', '2')).errors.imageCode).toBe('');
});
