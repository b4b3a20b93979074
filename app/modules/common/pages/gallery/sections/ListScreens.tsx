/*
 * Shows whole list screens on top of a mocked endpoint. The function orders builds a list page
 * from a query and extra filters, and these pages are placed in the tabs of two screens, the
 * second of which nests PageTabs in its first tab. The status travels from a fixed query or a
 * filter into load, which prints it in the titles so that its effect can be seen.
 */
import type { PagedQuery } from '@/api/Calls';
import { TipBar } from '@/kit/display/TipBar';
import { cityFilter } from '@/kit/filters/cityFilter';
import { optionFilter } from '@/kit/filters/optionFilter';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import { PageTabs } from '@/kit/screen/PageTabs';
import { FramedScreen } from '../FramedScreen';

/** A mocked endpoint that returns 25 orders, whatever status is requested. */
const load = ({ page = 1, size = 10, status }: PagedQuery & { status?: string; name?: string }) => {
  // Pages count from 1. With a size of 10, page 3 starts at 20 and has 5 records; beyond the end
  // the length is negative, which Array.from treats as 0, so the page is empty.
  const from = (page - 1) * size;
  const records = Array.from({ length: Math.min(size, 25 - from) }, (_, index) => ({
    id: from + index,
    title: `订单 ${from + index + 1} ${status ?? ''}`,
  }));
  return Promise.resolve({ records, totalPages: Math.ceil(25 / size), totalElements: 25 });
};

/**
 * Serves both as options of the status filter and as source of the nested tabs. The first entry is
 * also the filter's start value, so the order matters.
 */
const STATES = [
  { value: 'WAIT_SIGN', label: '待签约' },
  { value: 'COMPLETED_SIGN', label: '已签约' },
];

/**
 * The city filter always comes first, before those passed in. Its choice and the searched name
 * have no influence on the records, since load reads only page, size and status.
 */
const orders = (query?: object, ...filters: ReturnType<typeof optionFilter>[]) => (
  <ListPage
    load={load}
    query={query}
    filters={[cityFilter(), ...filters]}
    search={{ key: 'name' }}
    totalTitle="个订单信息"
    card={({ title }) => <InfoCard header={{ title }} />}
  />
);

/**
 * The first tab has no query, so its titles carry no status; the others fix one, as in 订单 1
 * WAIT_SIGN.
 */
const byState = (
  <PageTabs
    tabs={[
      { name: '全部', page: orders() },
      ...STATES.map(({ value, label }) => ({ name: label, page: orders({ status: value }) })),
    ]}
  />
);

export const ListScreens = () => (
  <>
    <FramedScreen name="ListScreen, tabs, start">
      <ListScreen
        title="订单管理"
        add={[{ name: '新建订单', onPress: () => $toast('新建订单') }]}
        notice={<TipBar text="雨季施工请注意设备防水" />}
        tabs={[
          {
            name: '客户订单',
            page: orders({}, optionFilter('status', '状态', STATES, { start: STATES[0] })),
          },
          { name: '商户订单', page: orders() },
        ]}
      />
    </FramedScreen>
    <FramedScreen name="ListScreen, 没有标题, PageTabs">
      <ListScreen
        tabs={[
          { name: '客户订单', page: byState },
          { name: '商户订单', page: orders() },
        ]}
      />
    </FramedScreen>
  </>
);
