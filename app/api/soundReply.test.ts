import { soundReply } from './soundReply';

const a = { id: 'a' };
const b = { id: 'b' };

test.each<[what: string, reply: unknown, sound: unknown]>([
  ['nothing', null, undefined],
  ['fields without a value', { addr: null, count: 0, tags: [{ name: null }] }, { count: 0, tags: [{}] }],
  ['empty entries of a list', { records: [null, a], codes: ['x', null] }, { records: [a], codes: ['x'] }],
  ['a list that came as an object', { 0: a, 1: { ...b, parts: { 0: a } } }, [a, { ...b, parts: [a] }]],
  [
    'named lists of texts, or of nothing',
    { roleList: { 0: 'x' }, children: {} },
    { roleList: ['x'], children: [] },
  ],
  ['a text in the place of a list', { records: '', title: '' }, { records: [], title: '' }],
  ['texts by their codes stay', { 0: '上门', 1: '电话' }, { 0: '上门', 1: '电话' }],
  ['records by their ids stay', { 1001: a, 1002: b }, { 1001: a, 1002: b }],
  ['an empty record stays', { statistics: {} }, { statistics: {} }],
])('%s', (_what, reply, sound) => expect(soundReply(reply)).toEqual(sound));
