import { dictionary } from '@/form/choosers/dictionary';
import { SysNoticeBar } from '@/kit/display/SysNoticeBar';
import { optionFilter } from '@/kit/filters/optionFilter';
import { PARTIES } from '@/modules/component/party/PARTIES';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import { TIMESHEET_SIDES } from './timesheetSides';
import { WorkOrderCard } from './WorkOrderCard';

declare module '@/services/screens' {
  interface Screens {
    WorkOrderList: undefined;
  }
}

const tabs = (['customer', 'tenant'] as const).map(type => {
  const { lookCode: code, list, status, states } = TIMESHEET_SIDES[type];
  const { word } = PARTIES[type];
  return {
    name: `${word}台班单`,
    code,
    page: (
      <ListPage
        load={list}
        idKey="workOrderId"
        filters={[optionFilter(status, '台班单状态', dictionary(states))]}
        search={{ key: 'condition', placeholder: `请输入机手名称/${word}名称` }}
        card={timesheet => <WorkOrderCard timesheet={timesheet} type={type} />}
      />
    ),
  };
});

/** The timesheets of machines and their operators, for the customers who pay and for the merchants who are paid. */
export const WorkOrderList = () => <ListScreen title="台班单管理" notice={<SysNoticeBar />} tabs={tabs} />;
