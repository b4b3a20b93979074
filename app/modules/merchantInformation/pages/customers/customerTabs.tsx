import { api } from '@/api/api';
import { ClueCard } from '@/modules/component/clue/ClueCard';
import { VisitsOf } from '@/modules/component/visit/VisitsOf';
import { dealTabs } from '@/modules/component/party/dealTabs';
import { ListPage } from '@/kit/screen/ListPage';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { Authority } from '@/stores/Authority';
import type { Customer } from './Customer';
import { customerProfile } from './customerProfile';
import { ProjectLinkCard } from './ProjectLinkCard';

const { menu } = Authority;

/** The tabs in the details of a customer. */
export const customerTabs = (customer: Customer): PageTab[] => {
  const { id: customerId } = customer;
  return [
    { name: '详情', page: <RecordSections sections={customerProfile(customer)} /> },
    {
      name: '工程',
      code: menu.project,
      page: (
        <ListPage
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
        <ListPage
          focusRefresh
          load={api.clue.listById}
          // The endpoint has no pagination: it returns all clues at once.
          query={{ id: customerId, size: 1000 }}
          card={clue => <ClueCard item={clue} cardType="details" />}
        />
      ),
    },
    ...dealTabs('customer', customerId),
  ];
};
