import { isEqual, pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { SideName } from '@/modules/component/party/PARTIES';
import { askReason } from '@/kit/review/askReason';
import { submitDecision } from '@/kit/review/submitDecision';
import { reviewActions } from '@/kit/review/reviewActions';
import type { Action } from '@/kit/screen/Action';
import { runTask } from '@/kit/screen/runTask';
import { Authority } from '@/stores/Authority';
import { statusOnSide, TIMESHEET_SIDES } from './timesheetSides';
import { showSubmitted } from './showSubmitted';
import type { TimesheetStatus, WorkOrder } from './WorkOrder';

const codes = Authority.deskSchedule;

/** The server's message if a colleague has already decided about the timesheet. The list then shows their decision. */
const DECIDED = '该台班单状态不属于待审核';

/** What has to be the same when a timesheet is approved as when the user read it. */
const REVIEWED = [
  'submitTime',
  'workDate',
  'workTimeFrameList',
  'workDurationInput',
  'nightWorkDurationInput',
] as const satisfies (keyof WorkOrder)[];

export interface OpenedTimesheet extends WorkOrder {
  id: string;
}

/** The actions for a timesheet, for the customer's or the merchant's side. */
export function timesheetActions(type: SideName): Action<OpenedTimesheet>[] {
  const isIn = (timesheet: WorkOrder, status: TimesheetStatus) =>
    statusOnSide(timesheet, type).status === status;
  return [
    {
      name: '修改',
      icon: 'bubble_add_customer',
      when: timesheet => type === 'customer' && isIn(timesheet, 'WAIT_CONFIRM'),
      run: ({ workOrderId }) => $navigate('NewDeskSchedule', { type: 'update', dataSource: { workOrderId } }),
    },
    ...reviewActions<OpenedTimesheet>({
      isWaiting: timesheet => isIn(timesheet, 'WAIT_CHECK'),
      pass: {
        name: '审核通过',
        code: codes.DESK_SCHEDULE_CONFIRM,
        question: {
          title: '温馨提示',
          text: '审核通过后不可撤回，是否确认通过？',
          confirm: '确定通过',
        },
        send: async shown => {
          const { workOrderId } = shown;
          // The operator may have corrected the hours since they were loaded.
          const stored = await TIMESHEET_SIDES[type].load({ workOrderId });
          if (!isEqual(pick(stored, REVIEWED), pick(shown, REVIEWED)))
            throw new Error('台班单刚刚有变化，请核对后再审核');
          await api.deskSchedule.confirm({ workOrderId });
        },
        done: '操作成功~！',
      },
      reject: {
        name: '驳回',
        code: codes.DESK_SCHEDULE_REJECT,
        run: async ({ workOrderId }) => {
          const rejectReason = await askReason({ title: '驳回原因', confirm: '驳回' });
          if (rejectReason === undefined) return;
          const send = () => api.deskSchedule.reject({ workOrderId, rejectReason });
          await runTask(async () => void (await showSubmitted(await submitDecision(workOrderId, send, ''))), {
            onFailed: message => {
              $toast(message);
              if (message === DECIDED) $goBack();
            },
          });
        },
      },
    }),
  ];
}
