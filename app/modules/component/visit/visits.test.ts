import { readRows } from '@tests/readRows';
import { visitKinds } from './visitKinds';
import { visitRows, visitTimeAndMode } from './visits';

test('what came of it, when and how', () => {
  expect(readRows(visitRows({ summary: '  已约看场地 \n', pictures: [] }))).toEqual([' 已约看场地']);
  expect(visitTimeAndMode({ visitTime: '2024-03-05T10:30:00', visitModeLabel: '其他' })).toBe(
    '2024-03-05 10:30 其他方式拜访',
  );
  expect(visitTimeAndMode({})).toBe(' -');
});

test('merchants are visited for several purposes in one text', () => {
  const visit = {
    visitPurposeDesc: '拓展新商户，维护关系',
    objectModels: [{ visitObjectiveDesc: '回访' }],
  };
  expect(visitKinds.TENANT.purposes.names(visit)).toEqual(['拓展新商户', '维护关系']);
  expect(visitKinds.PROJECT.purposes.names(visit)).toEqual(['回访']);
});
