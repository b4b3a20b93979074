import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import { useParams } from '@/modules/component/screen/useParams';
import { customerStore } from '@/stores/customerStore';
import type { VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import type { Customer } from './Customer';
import { detailActions } from './customerActions';
import { customerPlace, type CustomerRow, customerTags } from './customerRecord';
import { customerTabs } from './customerTabs';

declare module '@/services/screens' {
  interface Screens {
    CustomerDetails: {
      id: string;
      /** The list that opened the customer, and where the customer stands in it. */
      flatListRef?: VyFlatListHandle<CustomerRow>;
      index?: number;
    };
  }
}

export function CustomerDetails() {
  const { index, flatListRef } = useParams<'CustomerDetails'>();
  return (
    <DetailScreen<Customer>
      title="客户详情"
      load={customerStore.getCustomerDetails}
      actions={reload =>
        detailActions(async () => {
          const customer = await reload();
          if (index === undefined) flatListRef?.refresh();
          else flatListRef?.setItem(index, customer);
        }, flatListRef)
      }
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
}
