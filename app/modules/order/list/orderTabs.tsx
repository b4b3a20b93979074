import type { QueryFilter } from '@/kit/filters/QueryFilter';
import { ListPage } from '@/kit/screen/ListPage';
import type { PageTab } from '@/kit/screen/PageTabs';
import type { RecordListProps } from '@/kit/screen/RecordList';

interface OrderTabs<Row extends object> extends Pick<RecordListProps<Row>, 'load' | 'card'> {
  /** Who looks after the orders. */
  bd: QueryFilter;
  /** "客户" or "商户" */
  word: string;
  /** The names of the tabs after the first one, which has all orders, by the states that they show. */
  states: Record<string, string>;
}

export const SIGNING_STATES = { WAIT_SIGN: '待签约', APPROVE_IN: '审批中', COMPLETED_SIGN: '已签约' };

/** The orders of one kind by how far they are. */
export const orderTabs = <Row extends object>({ bd, word, states, ...list }: OrderTabs<Row>): PageTab[] =>
  [['', '全部'] as const, ...Object.entries(states)].map(([status, name]) => ({
    name,
    page: (
      <ListPage
        {...list}
        // Others sign and approve them, which brings them under another tab.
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
