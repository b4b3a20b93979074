import { api } from '@/api/api';
import { optionFilter } from '@/kit/filters/optionFilter';
import { OperatorEquipManageCard } from '@/modules/component/operator/OperatorEquipManageCard';
import type { Action } from '@/kit/screen/Action';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { ListPage } from '@/kit/screen/ListPage';
import { type PageTab, PageTabs } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { EmptyView } from '@/kit/display/EmptyView';
import { loadOperator, type Operator } from './Operator';
import { operatorProfile } from './operatorProfile';

declare module '@/services/screens' {
  interface Screens {
    OperatorDetails: { id: string };
  }
}

const actions: Action<Operator>[] = [
  {
    name: '编辑机手',
    icon: 'bubble_add_customer',
    run: ({ id }) => $navigate('NewOperator', { operatorId: id }),
  },
];

const filters = [
  optionFilter('status', '任务状态', [
    { label: '待进场', value: 'WAITING_FOR_APPROACH' },
    { label: '已进场', value: 'COMPLETE_APPROACH' },
    { label: '已退场', value: 'COMPLETE_EXIT' },
  ]),
];

const tabs = (operator: Operator): PageTab[] => [
  { name: '基本信息', page: <RecordSections sections={operatorProfile(operator)} /> },
  {
    name: '设备管理',
    page: (
      <ListPage
        load={api.operator.listDevice}
        query={{ operatorId: operator.id }}
        filters={filters}
        search={{ key: 'projectName' }}
        emptyLabel="暂无管理设备"
        card={device => <OperatorEquipManageCard dataSource={device} operatorId={operator.id} />}
      />
    ),
  },
];

/** A machine operator, with their merchants and the machines they drive. */
export const OperatorDetails = () => (
  <DetailScreen title={({ name }) => name ?? ''} load={loadOperator} actions={actions}>
    {operator => (operator.operatorCode ? <PageTabs tabs={tabs(operator)} /> : <EmptyView tip="暂无数据" />)}
  </DetailScreen>
);
