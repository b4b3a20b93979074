import { api } from '@/api/api';
import type { Contract } from '@/modules/component/contract/contract';
import { MerchantContractCard } from '@/modules/component/contract/ContractCard';
import { SectionTitle } from '@/modules/component/display/SectionTitle';
import { BusinessCard } from '@/modules/component/opportunity/BusinessCard';
import type { Opportunity } from '@/modules/component/opportunity/opportunity';
import { OrderCard } from '@/modules/component/order/OrderCard';
import type { OrderListItem } from '@/modules/component/order/orderRecord';
import { ListPage } from '@/modules/component/screen/ListPage';
import type { PageTab } from '@/modules/component/screen/PageTabs';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { VisitsOf } from '@/modules/component/visit/VisitsOf';
import { Authority } from '@/stores/Authority';
import type { Merchant } from './Merchant';
import { merchantProfile } from './merchantProfile';
import { DeskScheduleDeviceCard, type DeskScheduleDevice } from './tabs/DeskScheduleDeviceCard';
import { DeviceSupply } from './tabs/DeviceSupply';
import { type MerchantStore, StoreCard } from './tabs/StoreCard';

const { menu, merchantCenter, merchantOrder, merchantContract } = Authority;

/** The pages of an open merchant. */
export const merchantTabs = (merchant: Merchant): PageTab[] => {
  const { id: tenantId } = merchant;
  return [
    { name: '详细信息', page: <RecordSections sections={merchantProfile(merchant)} /> },
    {
      name: '仓库',
      code: menu.warehouse,
      page: (
        <ListPage<MerchantStore>
          focusRefresh
          load={api.merchantCenter.warehouse.list}
          query={{ merchantId: tenantId }}
          card={store => <StoreCard store={store} />}
        />
      ),
    },
    { name: '设备供给', code: merchantCenter.device.view, page: <DeviceSupply merchantId={tenantId} /> },
    { name: '拜访', code: menu.visit, page: <VisitsOf type="TENANT" id={tenantId} /> },
    {
      name: '商机',
      code: menu.business,
      page: (
        <ListPage<Opportunity>
          focusRefresh
          load={api.business.subletList}
          query={{ tenantId }}
          card={opportunity => <BusinessCard type="sublet" item={opportunity} titleField="projectName" />}
        />
      ),
    },
    {
      name: '订单',
      code: merchantOrder.viewOrder,
      page: (
        <ListPage<OrderListItem>
          focusRefresh
          load={api.order.tenantOrder}
          query={{ tenantId }}
          card={order => (
            <OrderCard
              type="tenant"
              titleField="projectName"
              dataSource={order}
              onPress={() => $navigate('OrderDetails', { id: order.id, orderType: 'tenant' })}
            />
          )}
        />
      ),
    },
    {
      name: '合同',
      code: merchantContract.viewContract,
      page: (
        <ListPage<Contract>
          focusRefresh
          load={api.contract.tenantContract}
          query={{ tenantId }}
          card={contract => <MerchantContractCard item={contract} />}
        />
      ),
    },
    {
      name: '台班单',
      page: (
        <>
          <SectionTitle title="设备信息" />
          <ListPage<DeskScheduleDevice>
            load={api.deskSchedule.listTenantDevice}
            query={{ tenantId }}
            card={device => <DeskScheduleDeviceCard device={device} />}
          />
        </>
      ),
    },
  ];
};
