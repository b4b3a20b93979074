import { api } from '@/api/api';
import { cityFilter } from '@/modules/component/filters/cityFilter';
import { regionAndBd } from '@/modules/component/filters/regionAndBd';
import { ListScreen } from '@/modules/component/screen/ListScreen';
import type { VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import { CustomerCard } from './CustomerCard';
import type { CustomerRow } from './customerRecord';

const filters = [regionAndBd('SALES'), cityFilter()];

const add = (name: string, type: string) => (flatListRef?: VyFlatListHandle<CustomerRow>) => ({
  name,
  icon: 'bubble_add_customer' as const,
  code: 'CUSTOMER_ADD',
  onPress: () => $navigate('NewCustomer', { type, flatListRef }),
});

const addEnterprise = add('新建企业客户', 'ENTERPRISE');
const addPersonal = add('新建个人客户', 'PERSONAL');

export const CustomerList = () => (
  <ListScreen<CustomerRow>
    title="客户管理"
    load={api.customer.listNew}
    filters={filters}
    search={{ key: 'unionSearch', ignoreBlanks: true }}
    add={list => [addEnterprise(list), addPersonal(list)]}
    totalTitle="个客户信息"
    card={(customer, place) => <CustomerCard customer={customer} {...place} />}
  />
);
