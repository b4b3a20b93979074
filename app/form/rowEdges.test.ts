import { edgesOf } from './rowEdges';

test('sections end at a split line and at the end of the form', () => {
  const rows = [{}, { splitLine: true }, { hidden: true }, {}];
  const drawn = rows.map((_, index) => {
    const { roundTop, last, gap } = edgesOf(rows, index, { showTopRadius: true, showBottomRadius: true });
    return [roundTop && 'top', last ? 'bottom' : 'line', gap && 'gap'].filter(Boolean).join(' ');
  });
  expect(drawn).toEqual(['top line', 'bottom gap', 'top line', 'bottom']);
  expect(edgesOf(rows, 0, { showTopRadius: false, showBottomRadius: true }).roundTop).toBe(false);
});
