import { soundReply } from './normalizeReply';

const a = { id: 'a' };
const b = { id: 'b' };
/** A record that is listed with its own parts, and holds texts. */
const tree = { rows: [{ parts: [], place: { codes: [] } }] };

test.each<[what: string, reply: unknown, sound: unknown]>([
  ['nothing', null, undefined],
  ['fields without a value', { addr: null, count: 0 }, { count: 0, rows: [] }],
  [
    'empty entries of any list',
    { rows: [null, a], codes: ['x', null] },
    { rows: [{ ...a, parts: [] }], codes: ['x'] },
  ],
  [
    'a list that came as an object',
    { rows: { 0: a, 1: b } },
    {
      rows: [
        { ...a, parts: [] },
        { ...b, parts: [] },
      ],
    },
  ],
  ['an empty one that did', { rows: {} }, { rows: [] }],
  ['lists further down', { rows: [{ place: {} }] }, { rows: [{ parts: [], place: { codes: [] } }] }],
  ['numbered texts and records that are no list', { 0: '上门', 1: a }, { 0: '上门', 1: a, rows: [] }],
])('%s', (_what, reply, sound) => expect(soundReply(reply, tree)).toStrictEqual(sound));

/** By how it is declared: as a list, as one that may be left out, as one that may also be an address. */
test.each<[came: string, value: unknown, always: unknown, optional: unknown, orText: unknown]>([
  ['nothing', null, [], undefined, undefined],
  ['an empty list', [], [], [], []],
  ['one record', a, [a], [a], [a]],
  ['several', [a, b], [a, b], [a, b], [a, b]],
  ['a text', 'https://x/1.png', [], [], 'https://x/1.png'],
])('where a list belongs: %s', (_came, value, always, optional, orText) => {
  const declared = { always: [], 'optional?': [], 'orText?': '[] | string' };
  const sound = soundReply({ always: value, optional: value, orText: value }, declared);
  expect(sound).toEqual({ always, optional, orText });
});
