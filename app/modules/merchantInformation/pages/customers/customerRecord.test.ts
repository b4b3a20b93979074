import type { PartyNature } from '@/modules/component/party/partyCodes';
import { customerProfile } from './customerProfile';
import { customerListTags, customerTags } from './customerRecord';

const names = (tags: ReturnType<typeof customerTags>) =>
  tags.map(tag => (typeof tag === 'object' ? tag?.name : tag)).filter(Boolean);

const states = {
  id: '1',
  cooperationStatusDesc: '已合作',
  infoPerfectStatusDesc: '资料待完善',
  signerAuthDesc: '已实名',
  enterpriseRealNameAuthDesc: '企业未实名',
};

test('tags show nature, cooperation, incomplete data and verification', () => {
  expect(names(customerTags({ ...states, nature: 'ENTERPRISE' }))).toEqual([
    '企业员工',
    '已合作',
    '资料待完善',
    '企业未实名',
  ]);
  expect(names(customerTags({ ...states, nature: 'PERSONAL', infoPerfectStatus: 'PERFECTED' }))).toEqual([
    '个人',
    '已合作',
    '已实名',
  ]);
  const tags = [{ tagName: '黑名单', reason: '欠款' }, { reason: '诉讼' }];
  expect(names(customerListTags({ id: '1', tags })).slice(-2)).toEqual(['黑名单：欠款', '诉讼']);
});

test('the profile has different rows for persons and enterprises', () => {
  // A place may have a name, which mustn't replace the title of its row.
  const addr = { address: '人民路8号', name: '东门' };
  const rows = (nature: PartyNature) =>
    customerProfile({ id: '1', nature, hasMaster: false, addr })
      .filter(({ visible = true }) => visible)
      .flatMap(({ title, rows: all }) =>
        all.filter(({ visible = true }) => visible).map(({ name }) => `${title}/${name}`),
      );
  expect(rows('PERSONAL')).toEqual(
    expect.arrayContaining(['基本信息/总资产', '基本信息/客户地址', '基本信息/身份证人像面']),
  );
  expect(rows('PERSONAL').join()).not.toMatch(/收款信息|企业信息|关键决策人|人员规模/);
  expect(rows('ENTERPRISE')).toEqual(
    expect.arrayContaining(['收款信息/企业对公账号', '企业信息/法人姓名', '业务合作信息/关键决策人']),
  );
});
