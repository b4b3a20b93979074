import { unusedFileName } from './unusedFileName';

test.each([
  ['合同2026-12-25.pdf', '合同2026-12-25(2).pdf'],
  ['a.b.pdf', 'a.b(2).pdf'],
  ['文件', '文件(2)'],
])('the third file named %s is saved as %s', async (name, kept) => {
  const taken = [name, kept.replace('2)', '1)')];
  expect(await unusedFileName(name, one => Promise.resolve(taken.includes(one)))).toBe(kept);
});
