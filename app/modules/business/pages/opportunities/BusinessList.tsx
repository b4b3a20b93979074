import { api } from '@/api/api';
import { businessStatusOptions } from '@/config/enums/businessEnums';
import { optionFilter } from '@/kit/filters/optionFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { BusinessCard } from '@/modules/component/opportunity/BusinessCard';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import { Authority } from '@/stores/Authority';

declare module '@/services/screens' {
  interface Screens {
    BusinessList: undefined;
  }
}

const { customerBusiness, merchantBusiness } = Authority;

/** Lists the customers' opportunities, and in another tab the parts of them that merchants supply. */
export const BusinessList = () => (
  <ListScreen
    title="商机管理"
    add={[
      {
        name: '添加新商机',
        code: customerBusiness.addBusiness,
        onPress: () => $navigate('CreateBusiness'),
      },
    ]}
    tabs={[
      {
        name: '客端商机',
        code: customerBusiness.viewBusiness,
        page: (
          <ListPage
            load={api.business.list}
            filters={[
              regionAndBd('customer'),
              optionFilter('status', '商机阶段', businessStatusOptions.customer, {
                filterType: 'grid',
                column: 2,
              }),
            ]}
            search={{ key: 'customerName', placeholder: '搜索商机编码或客户' }}
            totalTitle="条商机"
            card={opportunity => <BusinessCard item={opportunity} />}
          />
        ),
      },
      {
        name: '商户转租单',
        code: merchantBusiness.viewBusiness,
        page: (
          <ListPage
            load={api.business.subletList}
            filters={[
              regionAndBd('tenant'),
              optionFilter('status', '商机阶段', businessStatusOptions.sublet),
            ]}
            search={{ key: 'tenantName', placeholder: '搜索转租单编码或商户' }}
            totalTitle="条商机"
            card={part => <BusinessCard type="sublet" item={part} />}
          />
        ),
      },
    ]}
  />
);
