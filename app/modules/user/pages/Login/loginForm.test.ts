import { canSubmit, emptyLogin, isMobile, type LoginEvent, loginReducer, toMobile } from './loginForm';

const after = (...events: LoginEvent[]) => events.reduce(loginReducer, emptyLogin);
const edit = (field: 'mobile' | 'imageCode' | 'captcha', text: string): LoginEvent => ({
  type: 'edit',
  field,
  text,
});

const filled = [edit('mobile', '13800000001'), edit('imageCode', '2468')];
const codeStep: LoginEvent[] = [...filled, { type: 'askCode' }, { type: 'codeSent' }];

test.each(['138 0000 0001', '+86 138-0000-0001', '８６１３８０００００００１'])('%s can be pasted', text => {
  expect(toMobile(text)).toBe('13800000001');
});

test('a number that lacks its first digit isn’t taken for one with a country code', () => {
  expect(toMobile('8612345678')).toBe('8612345678');
});

test('mobile numbers have eleven digits and begin with 13 to 19', () => {
  expect(['13800000001', '12800000001', '1380000000', '138000000011'].map(isMobile)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('the main button is enabled once all fields of the step are filled in', () => {
  expect(canSubmit(after(edit('mobile', '1')))).toBe(false);
  expect(canSubmit(after(...filled))).toBe(true);
  expect(canSubmit(after(...filled, { type: 'askCode' }))).toBe(false);
  expect(canSubmit(after(...codeStep))).toBe(false);
  expect(canSubmit(after(...codeStep, edit('captcha', '123456')))).toBe(true);
});

test('changing the number returns to the first step, where a late response doesn’t open the second', () => {
  const restarted = after(...codeStep, edit('captcha', '12'), { type: 'restart' });
  expect(restarted).toMatchObject({ codeSent: false, form: { mobile: '13800000001', captcha: '' } });
  const late = after(...filled, { type: 'askCode' }, { type: 'restart' }, { type: 'codeTooLate' });
  expect(late).toMatchObject({ codeSent: false, loading: false, errors: { imageCode: '' } });
});

test('errors are shown at their field until the next edit', () => {
  const failed = after(...filled, { type: 'askCode' }, { type: 'codeFailed', message: '错' });
  expect(failed).toMatchObject({ loading: false, codeSent: false, errors: { imageCode: '错' } });
  expect(loginReducer(failed, edit('imageCode', '2')).errors.imageCode).toBe('');
});
