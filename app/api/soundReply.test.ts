import { soundReply } from './soundReply';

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
  ['a text in the place of a list', { rows: '' }, { rows: [] }],
  ['lists further down', { rows: [{ place: {} }] }, { rows: [{ parts: [], place: { codes: [] } }] }],
  ['numbered texts and records that are no list', { 0: '上门', 1: a }, { 0: '上门', 1: a, rows: [] }],
])('%s', (_what, reply, sound) => expect(soundReply(reply, tree)).toStrictEqual(sound));
