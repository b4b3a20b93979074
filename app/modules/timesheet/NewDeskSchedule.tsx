import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { timesheetFields, timesheetRequest, timesheetValues } from './timesheetFields';
import { showSubmitted } from './showSubmitted';

declare module '@/services/screens' {
  interface Screens {
    NewDeskSchedule: { type: keyof typeof MODES; dataSource: { workOrderId: string } };
  }
}

const MODES = {
  update: { title: '修改台班单', save: api.deskSchedule.update },
  add: { title: '添加台班单', save: api.deskSchedule.add },
};

/** Adds or corrects a timesheet: what a machine and its operator did on one day. */
export function NewDeskSchedule() {
  const { type = 'update', dataSource: { workOrderId = '' } = {} } = useParams<'NewDeskSchedule'>({
    type: MODES,
  });
  return (
    <FormScreen
      {...MODES[type]}
      id={workOrderId}
      idKey="workOrderId"
      load={() => api.deskSchedule.detailCustomer({ workOrderId })}
      fill={timesheetValues}
      fields={timesheetFields}
      request={timesheetRequest}
      saveTitle="提交台班单"
      onFailed={text => ask({ title: '提交失败', text, cancel: '' })}
      onSaved={async reply => {
        await showSubmitted(reply);
        $goBack();
      }}
    />
  );
}
