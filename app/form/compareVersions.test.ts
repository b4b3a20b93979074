import { compareVersions } from './compareVersions';

const versions = { before: { name: '甲' }, sent: { name: '乙' }, own: { name: '丙' } };

test.each([
  ['what the form was opened with', false, { present: { name: '甲' } }],
  ['what was sent, though no answer came', false, { present: { name: '乙' } }],
  ['what the form holds', false, { present: { name: '丙' } }],
  ['what nobody here has entered', true, { present: { name: '丁' } }],
  ['once more what a save had replaced', true, { present: { name: '甲' }, isReplaced: true }],
])('a record that says %s was changed by somebody else: %s', (_which, isChanged, given) => {
  const { news } = compareVersions({ ...versions, ...given });
  expect(news).toEqual(isChanged ? ['name'] : []);
});
