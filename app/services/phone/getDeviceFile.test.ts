import { type FileKind, isOfKind } from './getDeviceFile';

it.each<[string, FileKind[], boolean]>([
  ['application/pdf', ['pdf'], true],
  ['application/pdf', ['xlsx', 'images'], false],
  ['image/heic', ['images'], true],
  ['imagemap/x', ['images'], false],
  ['', ['plainText', 'images'], false],
  ['', ['pdf'], true],
])('合同.PDF with the media type "%s" is one of %j: %s', (type, kinds, expected) =>
  expect(isOfKind({ type, name: '合同.PDF' }, kinds)).toBe(expected),
);
