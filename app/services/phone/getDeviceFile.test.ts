import { type FileKind, isOfKind } from './getDeviceFile';

it.each<[string, FileKind[], boolean]>([
  ['application/pdf', ['pdf'], true],
  ['application/pdf', ['xlsx', 'images'], false],
  ['image/heic', ['images'], true],
  ['imagemap/x', ['images'], false],
  ['', ['plainText', 'images'], false],
])('a file of type "%s" among %j: %s', (type, kinds, expected) =>
  expect(isOfKind(type, kinds)).toBe(expected),
);
