import { api } from '@/api/api';
import type { SelectListConfig } from '@/modules/component/selectList/SELECT_TYPE';
import { choiceContents, type ListedRow, type RowKind } from './choiceContents';
import { pagedQuery } from './listQuery';

const asked = { label: '宏远建设', labelShow: true, showExistRelaLabel: true };

test.each<[RowKind, ListedRow, object]>([
  [
    'customer',
    { contacts: '王强', contractSignerName: '', phone: '13800000009' },
    { side: '-', lines: ['客户编码：-', '客户联系人：王强 13800000009'] },
  ],
  [
    'project',
    { existRela: true, projectCode: 'GC1' },
    { tag: '关联工程', lines: ['工程编码：GC1', '详细地址：-'] },
  ],
  [
    'tenantlist',
    {
      tenantName: '筑梦租赁',
      property: 'ENTERPRISE',
      contractSignerName: '李敏',
      contractSignerPhone: '13912345678',
    },
    { title: '筑梦租赁 李敏 139****5678' },
  ],
  ['tenantlist', { property: 'PERSONAL', phone: '13912345678' }, { title: '商户为空了! 139****5678' }],
  ['channel', { realName: '赵磊', status: 'DISABLED' }, { title: '赵磊', tag: '账号已禁用' }],
])('a row of kind %s shows %j as %j', (kind, row, look) => {
  expect(choiceContents[kind](row, asked)).toMatchObject(look);
});

const API = api.project.pageForVisitSelect;

test.each<[SelectListConfig, object]>([
  [{ API }, { condition: '宏远' }],
  [{ API, selectType: 'tenantlist', customerId: '7' }, { tenantName: '宏远' }],
  [
    { API, onlyRelaAndMe: true, showExistRelaLabel: true, customerId: '7', param: { size: 10 } },
    { size: 10, condition: '宏远', onlyMe: false, onlyRelaAndMe: false, customerId: '7' },
  ],
])('the list %j sends the query %j', (config, query) => {
  expect(pagedQuery(config, { text: '宏远', own: false })).toEqual(query);
});
