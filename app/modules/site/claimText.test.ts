import { claimText } from './claimText';

test.each([
  [{ compensateAmount: 300, compensateReason: '支腿变形' }, '300 元（支腿变形）', '300 元（支腿变形）'],
  [{ compensateReason: '支腿变形' }, '支腿变形', '无需赔偿'],
  [{ compensateAmount: 0, compensateReason: '支腿变形' }, '支腿变形', '无需赔偿'],
  [{ compensateAmount: 300 }, '-', '300 元（不清楚原因）'],
  [{}, '-', '无需赔偿'],
])('the claim %j is shown as %s in lists, and as %s in the confirmation', (claim, listed, confirmed) => {
  expect(claimText(claim, { by: 'compensateReason', none: '-' })).toBe(listed);
  expect(claimText(claim, { by: 'compensateAmount', none: '无需赔偿' })).toBe(confirmed);
});

test('the device lists of an application also show a claim of 0 yuan', () => {
  const claim = { compensateAmount: 0, compensateReason: '支腿变形' };
  expect(claimText(claim, { by: 'compensateReason', none: '', zero: true })).toBe('0 元（支腿变形）');
});
