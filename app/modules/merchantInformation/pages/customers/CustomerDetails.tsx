import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import { customerStore } from '@/stores/customerStore';
import type { Customer } from './Customer';
import { detailActions } from './customerActions';
import { customerPlace, customerTags } from './customerRecord';
import { customerTabs } from './customerTabs';

declare module '@/services/screens' {
  interface Screens {
    CustomerDetails: { id: string };
  }
}

export const CustomerDetails = () => (
  <DetailScreen<Customer>
    title="客户详情"
    titleBar={{ optionsIcon: 'option_icon_add_circle' }}
    load={customerStore.getCustomerDetails}
    actions={detailActions}
    header={customer => (
      <InfoCard
        showAvatar={false}
        doubleRow
        labelWidth="70px"
        header={{
          title: customer.contractSignerName,
          titleNumberOfLines: 3,
          subTitle: customerPlace(customer),
          label: customerTags(customer),
        }}
        content={[
          { name: '客户BD：', value: customer.salesBdName },
          { name: '大区门店：', value: customer.regionName },
        ]}
      />
    )}
    tabs={customerTabs}
  />
);
