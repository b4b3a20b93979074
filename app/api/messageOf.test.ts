import { messageOf } from './messageOf';

test.each([
  ['a refusal', new Error('合同已签约'), '合同已签约'],
  [
    'a response without its data',
    new TypeError("Cannot read properties of undefined (reading 'id')"),
    '服务器开小差，请稍后再试~！',
  ],
])('%s has a message that users can understand', (_what, error, text) => {
  expect(messageOf(error)).toBe(text);
});
