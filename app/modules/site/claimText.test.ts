import { claimText } from './claimText';

test.each([
  [{ compensateAmount: 300, compensateReason: '支腿变形' }, '300 元（支腿变形）', '300 元（支腿变形）'],
  [{ compensateReason: '支腿变形' }, '支腿变形', '无需赔偿'],
  [{ compensateAmount: 0, compensateReason: '支腿变形' }, '支腿变形', '无需赔偿'],
  [{ compensateAmount: 300 }, '-', '300 元（不清楚原因）'],
  [{}, '-', '无需赔偿'],
])('%j reads %s in a list and %s on the sheet', (claim, listed, confirmed) => {
  expect(claimText(claim, { by: 'compensateReason', none: '-' })).toBe(listed);
  expect(claimText(claim, { by: 'compensateAmount', none: '无需赔偿' })).toBe(confirmed);
});

test('an apply’s list says that nothing is claimed for what was found', () => {
  const claim = { compensateAmount: 0, compensateReason: '支腿变形' };
  expect(claimText(claim, { by: 'compensateReason', none: '', zero: true })).toBe('0 元（支腿变形）');
});
