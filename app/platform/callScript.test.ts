import { callScript } from './callScript';

/** Runs a script as the page would. */
const run = (script: string, page: object) => {
  Object.assign(window, page);
  window.eval(script);
};

test.each([
  ['texts that could end the script', { scene: `'); alert("x") //</script>\\`, line: 'a\u2028b\u2029c\n' }],
  ['a key that means something to objects', JSON.parse('{"__proto__": {"isAdmin": true}}') as object],
  ['nothing', undefined],
])('a page gets %s unchanged', (_what, value) => {
  const refreshList = jest.fn<void, unknown[]>();
  run(callScript('refreshList', value), { refreshList });
  expect(JSON.stringify(refreshList.mock.calls[0]?.[0])).toBe(JSON.stringify(value));
});

test('a page without the function is left alone', () => {
  expect(() => run(callScript('nativeGoBack'), {})).not.toThrow();
});
