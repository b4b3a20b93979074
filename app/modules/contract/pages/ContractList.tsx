import { api } from '@/api/api';
import { SIGN_STATUS, SIGN_TYPE } from '@/config/enums/signing';
import { CustomerContractCard, MerchantContractCard } from '@/modules/component/contract/ContractCard';
import { optionFilter } from '@/kit/filters/optionFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import { Authority } from '@/stores/Authority';

declare module '@/services/screens' {
  interface Screens {
    ContractList: undefined;
  }
}

const status = optionFilter('status', '合同状态', SIGN_STATUS);

const tabs = [
  {
    name: '客端合同',
    code: Authority.customerContract.viewContract,
    page: (
      <ListPage
        load={api.contract.customerContractListNew}
        filters={[regionAndBd('customer'), status, optionFilter('type', '签署类型', SIGN_TYPE)]}
        search={{ key: 'customerName', pause: 500 }}
        card={contract => <CustomerContractCard item={contract} />}
      />
    ),
  },
  {
    name: '商端合同',
    code: Authority.merchantContract.viewContract,
    page: (
      <ListPage
        load={api.contract.tenantContractList}
        filters={[regionAndBd('tenant'), status, optionFilter('contractKind', '签署类型', SIGN_TYPE)]}
        search={{ key: 'conditionName', pause: 500 }}
        card={contract => <MerchantContractCard item={contract} />}
      />
    ),
  },
];

/** Lists the framework contracts with customers and with merchants. */
export const ContractList = () => <ListScreen tabs={tabs} />;
