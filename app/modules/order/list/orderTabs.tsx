import type { QueryFilter } from '@/kit/filters/QueryFilter';
import { ListPage } from '@/kit/screen/ListPage';
import type { PageTab } from '@/kit/screen/PageTabs';
import type { RecordListProps } from '@/kit/screen/RecordList';

interface OrderTabs<Row extends object> extends Pick<RecordListProps<Row>, 'load' | 'card'> {
  /** The filter for the BD who looks after the orders. */
  bd: QueryFilter;
  /** "客户" or "商户" */
  word: string;
  /** The states that have a tab of their own, with the names of these tabs. The first tab has all orders. */
  states: Record<string, string>;
}

export const SIGNING_STATES = { WAIT_SIGN: '待签约', APPROVE_IN: '审批中', COMPLETED_SIGN: '已签约' };

/** Creates the tabs that list the orders of one kind, one tab for each state. */
export const orderTabs = <Row extends object>({ bd, word, states, ...list }: OrderTabs<Row>): PageTab[] =>
  [['', '全部'] as const, ...Object.entries(states)].map(([status, name]) => ({
    name,
    page: (
      <ListPage
        {...list}
        // Other people sign and approve orders, which moves them to another tab.
        focusRefresh
        query={status ? { status } : undefined}
        filters={[bd]}
        search={{
          key: 'unionSearch',
          placeholder: `可输入${word}名称、订单编号、签约人名称、签约人手机号`,
        }}
        totalTitle="个订单信息"
      />
    ),
  }));
