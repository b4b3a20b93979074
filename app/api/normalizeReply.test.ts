import { normalizeReply } from './normalizeReply';

const a = { id: 'a' };
const b = { id: 'b' };
/** The declared lists: `rows`, in each row a list of records and, in its `place`, a list of texts. */
const tree = { rows: [{ parts: [], place: { codes: [] } }] };

test.each<[what: string, reply: unknown, sound: unknown]>([
  ['a missing response', null, undefined],
  ['fields without a value', { addr: null, count: 0 }, { count: 0, rows: [] }],
  [
    'empty entries of any list',
    { rows: [null, a], codes: ['x', null] },
    { rows: [{ ...a, parts: [] }], codes: ['x'] },
  ],
  [
    'a list that was sent as an object',
    { rows: { 0: a, 1: b } },
    {
      rows: [
        { ...a, parts: [] },
        { ...b, parts: [] },
      ],
    },
  ],
  ['an empty list that was sent as an object', { rows: {} }, { rows: [] }],
  ['nested lists', { rows: [{ place: {} }] }, { rows: [{ parts: [], place: { codes: [] } }] }],
  ['an object with numbered fields that is not a list', { 0: '上门', 1: a }, { 0: '上门', 1: a, rows: [] }],
])('normalizes %s', (_what, reply, sound) => expect(normalizeReply(reply, tree)).toStrictEqual(sound));

/** The last columns are the results for a field declared as a list, as an optional list, and as a list or text. */
test.each<[came: string, value: unknown, always: unknown, optional: unknown, orText: unknown]>([
  ['nothing', null, [], undefined, undefined],
  ['an empty list', [], [], [], []],
  ['one record', a, [a], [a], [a]],
  ['several', [a, b], [a, b], [a, b], [a, b]],
  ['a text', 'https://x/1.png', [], [], 'https://x/1.png'],
])('where a list is expected, the server sends %s', (_came, value, always, optional, orText) => {
  const declared = { always: [], 'optional?': [], 'orText?': '[] | string' };
  const sound = normalizeReply({ always: value, optional: value, orText: value }, declared);
  expect(sound).toEqual({ always, optional, orText });
});
