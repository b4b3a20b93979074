import { api } from '@/api/api';
import { Authority } from '@/stores/Authority';
import type { ContractListItem } from '../contract/contract';
import { CustomerContractCard, MerchantContractCard } from '../contract/ContractCard';
import { BusinessCard } from '../opportunity/BusinessCard';
import { openOrder } from '../order/openOrder';
import { OrderCard } from '../order/OrderCard';
import type { OrderListItem } from '../order/orderRecord';
import { ListPage } from '@/kit/screen/ListPage';
import type { PageTab } from '@/kit/screen/PageTabs';
import { PARTIES, type SideName } from './PARTIES';

const { menu, merchantOrder, merchantContract } = Authority;

const pages = {
  customer: {
    opportunity: 'business',
    opportunities: api.business.list,
    orders: api.order.customerOrderPage,
    contracts: api.contract.customerContractPageByCustomerIdNew,
    ContractCard: CustomerContractCard,
    codes: { order: menu.order, contract: menu.contract },
  },
  tenant: {
    opportunity: 'sublet',
    opportunities: api.business.subletList,
    orders: api.order.tenantOrder,
    contracts: api.contract.tenantContract,
    ContractCard: MerchantContractCard,
    codes: { order: merchantOrder.viewOrder, contract: merchantContract.viewContract },
  },
} as const;

/** The tabs of a customer or merchant that list their opportunities, orders and contracts. */
export function dealTabs(side: SideName, id: string): PageTab[] {
  const { opportunity, opportunities, orders, contracts, ContractCard, codes } = pages[side];
  const query = { [PARTIES[side].idKey]: id };
  return [
    {
      name: '商机',
      code: menu.business,
      page: (
        <ListPage
          focusRefresh
          load={opportunities}
          query={query}
          card={item => <BusinessCard type={opportunity} item={item} titleField="projectName" />}
        />
      ),
    },
    {
      name: '订单',
      code: codes.order,
      page: (
        <ListPage<OrderListItem>
          focusRefresh
          load={orders}
          query={query}
          card={order => (
            <OrderCard
              type={side}
              titleField="projectName"
              dataSource={order}
              onPress={() => openOrder(order, side)}
            />
          )}
        />
      ),
    },
    {
      name: '合同',
      code: codes.contract,
      page: (
        <ListPage<ContractListItem>
          focusRefresh
          load={contracts}
          query={query}
          card={contract => <ContractCard item={contract} />}
        />
      ),
    },
  ];
}
