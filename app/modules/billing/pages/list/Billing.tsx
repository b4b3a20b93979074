import { dictionary } from '@/form/choosers/dictionary';
import { optionFilter } from '@/kit/filters/optionFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import type { PageTab } from '@/kit/screen/PageTabs';
import { useParams } from '@/kit/screen/useParams';
import type { DictItem } from '@/stores/dictStore';
import { type BillSide, billSides } from '../billSides';
import { useCheckout } from '../payment/payBill';
import { BillCard } from './BillCard';

declare module '@/services/screens' {
  interface Screens {
    /** `type` selects the tab that is opened. The default is the customers' bills. */
    Billing: { type?: BillSide } | undefined;
  }
}

/** The status filter, with only those states that the server accepts for this side's bills. */
function statusFilter(codes: readonly string[]) {
  const all = dictionary('billStatus');
  const load = async () => (await all.load()).filter(({ code }: DictItem) => codes.includes(code));
  return optionFilter('queryStatus', '账单状态', { ...all, load });
}

function billsOf(side: BillSide): PageTab {
  const { name, list, party, filterCodes, search } = billSides[side];
  return {
    name,
    page: (
      <ListPage
        load={list}
        filters={[regionAndBd(party), statusFilter(filterCodes)]}
        search={search}
        // Customers pay outside the app while it shows the payment code, so the list is reloaded when the user returns.
        focusRefresh
        totalTitle="条账单"
        card={bill => <BillCard bill={bill} side={side} />}
      />
    ),
  };
}

const tabs = [billsOf('BillingCustomer'), billsOf('BillingMerchant')];

export function Billing() {
  const { type = 'BillingCustomer' } = useParams<'Billing'>();
  useCheckout();
  return <ListScreen tabs={tabs} initialTab={billSides[type]?.name} />;
}
