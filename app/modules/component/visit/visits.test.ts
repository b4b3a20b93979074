import { readRows } from '@tests/readRows';
import { visitKinds } from './visitKinds';
import { visitRows, visitTimeAndMode } from './visits';

test('a visit shows its outcome, and when and how it took place', () => {
  expect(readRows(visitRows({ summary: '  已约看场地 \n', pictures: [] }))).toEqual([' 已约看场地']);
  expect(visitTimeAndMode({ visitTime: '2024-03-05T10:30:00', visitModeLabel: '其他' })).toBe(
    '2024-03-05 10:30 其他方式拜访',
  );
  expect(visitTimeAndMode({})).toBe(' -');
});

test('the purposes of a visit to a merchant come as one text', () => {
  const visit = {
    visitPurposeDesc: '拓展新商户，维护关系',
    objectModels: [{ visitObjectiveDesc: '回访' }],
  };
  expect(visitKinds.TENANT.purposes.names(visit)).toEqual(['拓展新商户', '维护关系']);
  expect(visitKinds.PROJECT.purposes.names(visit)).toEqual(['回访']);
});
