import { api } from '@/api/api';
import { cityFilter } from '@/kit/filters/cityFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { ListScreen } from '@/kit/screen/ListScreen';
import { MerchantCard } from './MerchantCard';
import { newMerchantOptions } from './merchantActions';

declare module '@/services/screens' {
  interface Screens {
    MerchantList: undefined;
  }
}

const filters = [regionAndBd('tenant'), cityFilter()];

export const MerchantList = () => (
  <ListScreen
    title="商户管理"
    load={api.merchant.list}
    filters={filters}
    search={{ key: 'unionSearch' }}
    add={newMerchantOptions}
    totalTitle="个商户信息"
    card={merchant => <MerchantCard merchant={merchant} />}
  />
);
