import { api } from '@/api/api';
import { BusinessCard } from '@/modules/component/opportunity/BusinessCard';
import type { Clue } from '@/modules/component/clue/clue';
import { ClueCard } from '@/modules/component/clue/ClueCard';
import type { Contract } from '@/modules/component/contract/contract';
import { CustomerContractCard } from '@/modules/component/contract/ContractCard';
import type { Opportunity } from '@/modules/component/opportunity/opportunity';
import { OrderCard } from '@/modules/component/order/OrderCard';
import type { OrderListItem } from '@/modules/component/order/orderRecord';
import { VisitCard } from '@/modules/component/visit/VisitCard';
import type { VisitItem } from '@/modules/component/visit/visits';
import type { DetailTab } from '@/modules/component/screen/DetailScreen';
import { profileTab } from '@/modules/component/screen/profileTab';
import { recordTab } from '@/modules/component/screen/recordTab';
import { Authority } from '@/stores/Authority';
import { customerProfile } from './customerProfile';
import { ProjectLinkCard, type ProjectLink } from './ProjectLinkCard';

const { menu } = Authority;
const ofCustomer = (customerId: string) => ({ customerId });

/** The pages of an open customer, as far as the user may see them. */
export const customerTabs: DetailTab[] = [
  { name: '详情', component: profileTab(customerProfile) },
  {
    name: '工程',
    code: menu.project,
    component: recordTab<ProjectLink>(api.customer.customerProjectRelList, ofCustomer, (link, { list }) => (
      <ProjectLinkCard link={link} list={list} />
    )),
  },
  {
    name: '拜访',
    code: menu.visit,
    component: recordTab<VisitItem>(api.visit.visitCustomer, ofCustomer, (visit, { list }) => (
      <VisitCard cardType="details" cardName="CUSTOMER" dataSource={visit} onSuccess={() => list.refresh()} />
    )),
  },
  {
    name: '线索',
    code: menu.clue,
    // Answered with all clues at once.
    component: recordTab<Clue>(
      api.clue.listById,
      id => ({ id, size: 1000 }),
      clue => <ClueCard item={clue} cardType="details" />,
    ),
  },
  {
    name: '商机',
    code: menu.business,
    component: recordTab<Opportunity>(api.business.list, ofCustomer, opportunity => (
      <BusinessCard item={opportunity} titleField="projectName" />
    )),
  },
  {
    name: '订单',
    code: menu.order,
    component: recordTab<OrderListItem>(api.order.customerOrderPage, ofCustomer, order => (
      <OrderCard
        type="customer"
        titleField="projectName"
        dataSource={order}
        onPress={() => $navigate('OrderDetails', { id: order.id, orderType: 'customer' })}
      />
    )),
  },
  {
    name: '合同',
    code: menu.contract,
    component: recordTab<Contract>(
      api.contract.customerContractPageByCustomerIdNew,
      ofCustomer,
      (contract, { index }) => <CustomerContractCard item={contract} index={index} />,
    ),
  },
];
