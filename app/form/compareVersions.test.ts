import { compareVersions } from './compareVersions';

const versions = { loaded: { name: '甲' }, sent: { name: '乙' }, entered: { name: '丙' } };

test.each([
  ['what the form was opened with', false, { stored: { name: '甲' } }],
  ['what was sent, although no response came', false, { stored: { name: '乙' } }],
  ['what the form holds', false, { stored: { name: '丙' } }],
  ['a value that the form never had', true, { stored: { name: '丁' } }],
  ['the value again that a save had replaced', true, { stored: { name: '甲' }, isReplaced: true }],
])('if the server has %s, somebody else has changed the record: %s', (_which, isChanged, given) => {
  const { changedElsewhere } = compareVersions({ ...versions, ...given });
  expect(changedElsewhere).toEqual(isChanged ? ['name'] : []);
});
