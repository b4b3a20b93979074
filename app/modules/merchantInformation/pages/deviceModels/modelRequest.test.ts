import { FormStore } from '@/form/FormStore';
import { modelFields } from './modelFields';
import { modelRequest } from './modelRequest';
import { stockIn } from './stock';

test('an empty note and empty freight tiers are sent explicitly, and the category with its full path', () => {
  const form = new FormStore(modelFields({}));
  form.change('categorys', { name: '小型挖掘机', ids: ['3', '301', '3011'], value: ['301', '3011'] });
  expect(modelRequest(form.getData())).toMatchObject({
    categorys: ['3', '301', '3011'],
    categoryId: '3011',
    quoteText: '',
    reductions: [],
  });
});

test('stock is sent with its warehouse’s region, which stored models lack', () => {
  const place = { provinceName: '上海市', cityName: '上海市', districtName: '徐汇区' };
  const warehouses = [
    { id: 'w1', name: '一号仓库', ...place, cityCode: 310100 },
    { id: 'w2', name: '二号仓库', ...place },
  ];
  const counts = [{ storageId: 'w1', storageName: '一号仓库', totalCount: 3, deviceCount: 2 }];
  expect(stockIn(['w1'], warehouses, counts)).toEqual([{ ...counts[0], ...place }]);
});
