import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import { useParams } from '@/modules/component/screen/useParams';
import { customerStore } from '@/stores/customerStore';
import type { VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import { openCustomer } from './Customer';
import { detailActions } from './customerActions';
import { customerPlace, type CustomerRow, customerTags } from './customerRecord';
import { customerTabs } from './customerTabs';

interface CustomerDetailsParams {
  id: string;
  /** Where the customer stands in the list that opened it. */
  index: number;
  flatListRef: VyFlatListHandle<CustomerRow>;
}

export const CustomerDetails = observer(function CustomerDetails() {
  const { id = '', index, flatListRef } = useParams<CustomerDetailsParams>();
  // Nothing of the customer opened before shows while this one loads.
  useState(() => customerStore.clear());
  const load = () => customerStore.getCustomerDetails(id);
  const reload = async () => {
    const customer = await load();
    if (index !== undefined) flatListRef?.setItem(index, customer);
  };

  const customer = openCustomer();
  return (
    <DetailScreen
      title="客户详情"
      load={load}
      record={{ ...customer, id }}
      actions={detailActions({ reload, flatListRef })}
      header={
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
      }
      tabs={customerTabs}
      tabParams={{ id }}
    />
  );
});
