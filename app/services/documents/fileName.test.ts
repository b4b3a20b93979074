import { fileNameOf, mediaTypeOf } from './fileName';

test.each([
  ['机械租赁合同 2024.pdf', undefined, '机械租赁合同 2024.pdf'],
  ['../../data/login.db', undefined, 'login.db'],
  ['..\\合同.pdf', undefined, '合同.pdf'],
  ['合\u0000同\n.pdf', undefined, '合同.pdf'],
  ['对账单 12:30 "新"?.xlsx', undefined, '对账单 12_30 _新__.xlsx'],
  [`${'合'.repeat(99)}.pdf`, undefined, `${'合'.repeat(80)}.pdf`],
  [`${'合'.repeat(79)}.pdf`, undefined, `${'合'.repeat(79)}.pdf`],
  [`a${'🚜'.repeat(99)}`, undefined, `a${'🚜'.repeat(39)}_`],
  ['..', 'https://a.b/files/bill.pdf?sign=x/y', 'bill.pdf'],
  ['', 'https://a.b/', '文件'],
])('a file named %j at %s is saved as %s', (name, address, kept) => {
  expect(fileNameOf(name, address)).toBe(kept);
});

test.each([
  ['/sdcard/Download/合同.PDF', 'application/pdf'],
  ['a.b/photo.JPG', 'image/jpeg'],
  ['notes.txt', '*/*'],
])('%s has the media type %s', (path, type) => {
  expect(mediaTypeOf(path)).toBe(type);
});
