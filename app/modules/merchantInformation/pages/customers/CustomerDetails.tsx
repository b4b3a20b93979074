import { PartyHead } from '@/modules/component/party/PartyHead';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { customerStore } from '@/stores/customerStore';
import { detailActions } from './customerActions';
import { customerPlace, customerTags } from './customerRecord';
import { customerTabs } from './customerTabs';

declare module '@/services/screens' {
  interface Screens {
    CustomerDetails: { id: string };
  }
}

export const CustomerDetails = () => (
  <DetailScreen
    title="客户详情"
    titleBar={{ optionsIcon: 'option_icon_add_circle' }}
    load={customerStore.getCustomerDetails}
    actions={detailActions}
    header={customer => (
      <PartyHead
        name={customer.contractSignerName}
        place={customerPlace(customer)}
        tags={customerTags(customer)}
        bd={{ name: '客户BD：', value: customer.salesBdName }}
        region={customer.regionName}
      />
    )}
    tabs={customerTabs}
  />
);
