import { api } from '@/api/api';
import { BusinessCard } from '@/modules/component/opportunity/BusinessCard';
import type { Clue } from '@/modules/component/clue/clue';
import { ClueCard } from '@/modules/component/clue/ClueCard';
import type { Contract } from '@/modules/component/contract/contract';
import { CustomerContractCard } from '@/modules/component/contract/ContractCard';
import type { Opportunity } from '@/modules/component/opportunity/opportunity';
import { OrderCard } from '@/modules/component/order/OrderCard';
import type { OrderListItem } from '@/modules/component/order/orderRecord';
import { VisitsOf } from '@/modules/component/visit/VisitsOf';
import { ListPage } from '@/modules/component/screen/ListPage';
import type { PageTab } from '@/modules/component/screen/PageTabs';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { Authority } from '@/stores/Authority';
import type { Customer } from './Customer';
import { customerProfile } from './customerProfile';
import { ProjectLinkCard, type ProjectLink } from './ProjectLinkCard';

const { menu } = Authority;

/** The pages of an open customer. */
export const customerTabs = (customer: Customer): PageTab[] => {
  const { id: customerId } = customer;
  return [
    { name: '详情', page: <RecordSections sections={customerProfile(customer)} /> },
    {
      name: '工程',
      code: menu.project,
      page: (
        <ListPage<ProjectLink>
          focusRefresh
          load={api.customer.customerProjectRelList}
          query={{ customerId }}
          card={link => <ProjectLinkCard link={link} customerId={customerId} />}
        />
      ),
    },
    {
      name: '拜访',
      code: menu.visit,
      page: <VisitsOf type="CUSTOMER" id={customerId} />,
    },
    {
      name: '线索',
      code: menu.clue,
      page: (
        <ListPage<Clue>
          focusRefresh
          load={api.clue.listById}
          // Answered with all clues at once.
          query={{ id: customerId, size: 1000 }}
          card={clue => <ClueCard item={clue} cardType="details" />}
        />
      ),
    },
    {
      name: '商机',
      code: menu.business,
      page: (
        <ListPage<Opportunity>
          focusRefresh
          load={api.business.list}
          query={{ customerId }}
          card={opportunity => <BusinessCard item={opportunity} titleField="projectName" />}
        />
      ),
    },
    {
      name: '订单',
      code: menu.order,
      page: (
        <ListPage<OrderListItem>
          focusRefresh
          load={api.order.customerOrderPage}
          query={{ customerId }}
          card={order => (
            <OrderCard
              type="customer"
              titleField="projectName"
              dataSource={order}
              onPress={() => $navigate('OrderDetails', { id: order.id, orderType: 'customer' })}
            />
          )}
        />
      ),
    },
    {
      name: '合同',
      code: menu.contract,
      page: (
        <ListPage<Contract>
          focusRefresh
          load={api.contract.customerContractPageByCustomerIdNew}
          query={{ customerId }}
          card={contract => <CustomerContractCard item={contract} />}
        />
      ),
    },
  ];
};
