import { api } from '@/api/api';
import { cityFilter } from '@/kit/filters/cityFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { newCustomerOptions } from '@/modules/component/party/newCustomerOptions';
import { ListScreen } from '@/kit/screen/ListScreen';
import { CustomerCard } from './CustomerCard';

declare module '@/services/screens' {
  interface Screens {
    CustomerList: undefined;
  }
}

const filters = [regionAndBd('customer'), cityFilter()];

export const CustomerList = () => (
  <ListScreen
    title="客户管理"
    load={api.customer.listNew}
    filters={filters}
    search={{ key: 'unionSearch', ignoreBlanks: true }}
    add={newCustomerOptions()}
    totalTitle="个客户信息"
    card={customer => <CustomerCard customer={customer} />}
  />
);
