import { api } from '@/api/api';
import { Authority } from '@/stores/Authority';
import type { Contract } from '../contract/contract';
import { CustomerContractCard, MerchantContractCard } from '../contract/ContractCard';
import { BusinessCard } from '../opportunity/BusinessCard';
import type { Opportunity } from '../opportunity/opportunity';
import { OrderCard } from '../order/OrderCard';
import type { OrderListItem } from '../order/orderRecord';
import { ListPage } from '../screen/ListPage';
import type { PageTab } from '../screen/PageTabs';

const { menu, merchantOrder, merchantContract } = Authority;

const sides = {
  customer: {
    idKey: 'customerId',
    opportunity: 'business',
    order: 'customer',
    opportunities: api.business.list,
    orders: api.order.customerOrderPage,
    contracts: api.contract.customerContractPageByCustomerIdNew,
    ContractCard: CustomerContractCard,
    codes: { order: menu.order, contract: menu.contract },
  },
  merchant: {
    idKey: 'tenantId',
    opportunity: 'sublet',
    order: 'tenant',
    opportunities: api.business.subletList,
    orders: api.order.tenantOrder,
    contracts: api.contract.tenantContract,
    ContractCard: MerchantContractCard,
    codes: { order: merchantOrder.viewOrder, contract: merchantContract.viewContract },
  },
} as const;

/** The pages of an open customer or merchant that list what is done with them. */
export function dealTabs(party: keyof typeof sides, id: string): PageTab[] {
  const { idKey, ContractCard, codes, ...side } = sides[party];
  const query = { [idKey]: id };
  return [
    {
      name: '商机',
      code: menu.business,
      page: (
        <ListPage<Opportunity>
          focusRefresh
          load={side.opportunities}
          query={query}
          card={item => <BusinessCard type={side.opportunity} item={item} titleField="projectName" />}
        />
      ),
    },
    {
      name: '订单',
      code: codes.order,
      page: (
        <ListPage<OrderListItem>
          focusRefresh
          load={side.orders}
          query={query}
          card={order => (
            <OrderCard
              type={side.order}
              titleField="projectName"
              dataSource={order}
              onPress={() => $navigate('OrderDetails', { id: order.id, orderType: side.order })}
            />
          )}
        />
      ),
    },
    {
      name: '合同',
      code: codes.contract,
      page: (
        <ListPage<Contract>
          focusRefresh
          load={side.contracts}
          query={query}
          card={contract => <ContractCard item={contract} />}
        />
      ),
    },
  ];
}
