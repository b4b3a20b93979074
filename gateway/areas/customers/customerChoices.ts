import { area, type Call } from '../../Area';
import { type PageQuery, paginate, search, where } from '../../lists';
import { byLetter } from '../../model/letters';
import { visibleCustomers } from './customers';

interface CustomerChoice extends PageQuery {
  condition?: string;
  nature?: string;
}

/** Some forms accept a customer or a merchant, so customers also have the merchants' field names. */
const choices = (call: Call, nature?: string) =>
  where(visibleCustomers(call), { nature }).map(row => ({
    ...row,
    property: row.nature,
    tenantName: row.contractSignerName,
    address: row.addr.address,
  }));

const pageOfChoices = (call: Call, { condition, nature, ...query }: CustomerChoice) =>
  paginate(search(choices(call, nature), condition, ['name', 'code', 'contractSignerName']), query);

/** The lists from which forms choose a customer. */
export const customerChoices = area({
  title: '选择客户',
  handlers: {
    'customer.selectGroupList': call => byLetter(choices(call), row => row.name),
    'customer.customerSelectList': pageOfChoices,
    'common.getCustomerData': (call, { nature }) => choices(call, nature),

    'customer.enterpriseGroupList': ({ model }) => byLetter(model.enterprises.all, row => row.name),
  },
});
