import { merchantProfile } from './merchantProfile';
import { merchantTags } from './merchantRecord';

const states = {
  id: '1',
  propertyName: '性质',
  tenantStatusDesc: '已签约',
  tenantStatus: 'SIGNED_TENANT',
  infoPerfectStatusDesc: '待完善',
  personalRealNameAuthDesc: '个人未实名',
  enterpriseRealNameAuthDesc: '企业已实名',
};

test('tags show nature, cooperation, incomplete data and verification', () => {
  const names = (merchant: object) =>
    merchantTags({ ...states, ...merchant }).flatMap(tag => (tag ? [(tag as { name?: string }).name] : []));
  expect(names({ property: 'ENTERPRISE' })).toEqual(['性质', '已签约', '待完善', '企业已实名']);
  expect(names({ property: 'PERSONAL', infoPerfectStatus: 'PERFECTED' })).toEqual([
    '性质',
    '已签约',
    '个人未实名',
  ]);
});

test('the profile has different rows for persons and enterprises, and shows flags as text', () => {
  const rows = (merchant: object): Record<string, unknown> =>
    Object.fromEntries<unknown>(
      merchantProfile({ id: '1', ...merchant })
        .filter(({ visible = true }) => visible)
        .flatMap(section => section.rows.filter(({ visible = true }) => visible))
        .map(({ name, value }) => [name ?? '', value]),
    );
  const enterprise = rows({
    property: 'ENTERPRISE',
    tenantSource: 'OTHERS',
    supportNightOrder: true,
    supportUrgentOrder: true,
    ordinaryInvoice: true,
    noInvoice: true,
  });
  expect(enterprise).toMatchObject({ 商户来源: '其他', 特殊单能力: '可接急单和夜单', 开票类型: '普票' });
  expect(Object.keys(enterprise)).toEqual(
    expect.arrayContaining(['商户来源说明', '企业银行账号', '关键决策人']),
  );
  const person = rows({ property: 'PERSONAL', tenantSourceDesc: '陌生拜访', supportNightOrder: true });
  expect(person).toMatchObject({ 商户来源: '陌生拜访', 特殊单能力: '可接夜单', 商户性质: '个人商户' });
  expect(Object.keys(person).join()).not.toMatch(/商户来源说明|企业银行账号|关键决策人|人员规模/);
});
