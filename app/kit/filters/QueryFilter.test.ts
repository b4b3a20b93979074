import { EXIT_DEVICE_STATUS } from '@/config/enums/exitEnums';
import { cityFilter } from './cityFilter';
import { queryFields } from './QueryFilter';
import { optionFilter } from './optionFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';

const status = optionFilter('status', '设备状态', EXIT_DEVICE_STATUS);
const filters = [regionAndBd('customer'), cityFilter(), status];
const search = { key: 'unionSearch', ignoreBlanks: true };

test.each([
  ['salesBdId', { userId: 'u1', id: 'r1', realName: '王强' }, { salesBdId: 'u1', regionId: 'r1' }],
  ['salesBdId', [], { salesBdId: undefined, regionId: undefined }],
  [
    'address',
    { provinceCode: '44', cityCode: null, cityName: '全部' },
    { provinceCode: '44', cityCode: undefined, districtCode: undefined },
  ],
  ['address', {}, { provinceCode: undefined, cityCode: undefined, districtCode: undefined }],
  ['status', EXIT_DEVICE_STATUS.RENTING, { status: 'RENTING' }],
  ['status', [], { status: undefined }],
  ['keyword', ' 宏远 建设 ', { unionSearch: '宏远建设' }],
])('in the filter %s, the choice %j changes the request by %j', (key, value, fields) => {
  expect(queryFields(filters, search, key, value)).toStrictEqual(fields);
});

test('a table of states offers all its entries except its own "全部"', () => {
  expect(status.options).toHaveLength(Object.keys(EXIT_DEVICE_STATUS).length - 1);
});
