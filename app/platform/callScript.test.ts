import { callScript, redirectScript, seedScript } from './callScript';

const HERE = window.location.origin;
const ELSEWHERE = 'https://example.org';

/** Runs a script as the page would. */
const run = (script: string, page: object = {}) => {
  Object.assign(window, page);
  window.eval(script);
};

const DANGEROUS = [
  ['texts that could end the script', { scene: `'); alert("x") //</script>\\`, line: 'a\u2028b\u2029c\n' }],
  ['a key with a special meaning in JavaScript', JSON.parse('{"__proto__": {"isAdmin": true}}') as object],
  ['undefined', undefined],
] as const;

test.each(DANGEROUS)('passes %s to the page unchanged', (_what, value) => {
  const refreshList = jest.fn<void, unknown[]>();
  run(callScript('refreshList', value), { refreshList });
  expect(JSON.stringify(refreshList.mock.calls[0]?.[0])).toBe(JSON.stringify(value));
});

test('does nothing if the page doesn’t have the function', () => {
  expect(() => run(callScript('nativeGoBack'))).not.toThrow();
});

test('a page that has meanwhile navigated to another origin is neither called nor given any data', () => {
  const listener = jest.fn();
  const items = { userName: `O'Brien "\\"`, token: '{"value":"secret"}' };

  run(callScript('listener', 1, ELSEWHERE), { listener });
  run(seedScript({ origin: ELSEWHERE, items }));
  expect([listener.mock.calls, localStorage.length]).toEqual([[], 0]);

  run(callScript('listener', 1, HERE));
  run(seedScript({ origin: HERE, items }));
  expect(listener).toHaveBeenCalledWith(1);
  expect({ ...localStorage }).toEqual(items);
  run(seedScript({ origin: HERE, items: { userName: null } }));
  expect({ ...localStorage }).toEqual({ token: items.token });
});

test('sends a page to an address, but ignores javascript: addresses', () => {
  run(redirectScript(`#a');b`));
  run(redirectScript(`javascript:location.hash="c"`));
  expect(window.location.hash).toBe(`#a');b`);
});
