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
    /** Opens with the customers' bills unless told otherwise. */
    Billing: { type?: BillSide } | undefined;
  }
}

/** The states by which the server lets one side's bills be narrowed down. */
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
        // A bill is paid outside the app while its code is shown.
        focusRefresh
        totalTitle="条账单"
        card={bill => <BillCard bill={bill} side={side} />}
      />
    ),
  };
}

const tabs = [billsOf('BillingCustomer'), billsOf('BillingMerchant')];

/** What customers owe, and what merchants get. */
export function Billing() {
  const { type = 'BillingCustomer' } = useParams<'Billing'>();
  useCheckout();
  return <ListScreen tabs={tabs} initialTab={billSides[type]?.name} />;
}
