import { api } from '@/api/api';
import type { SideName } from '@/modules/component/party/PARTIES';
import { askReason } from '@/kit/review/askReason';
import { submitDecision } from '@/kit/review/submitDecision';
import { reviewActions } from '@/kit/review/reviewActions';
import type { Action } from '@/kit/screen/Action';
import { runTask } from '@/kit/screen/runTask';
import { Authority } from '@/stores/Authority';
import { statusOnSide } from './sheetSides';
import { showSubmitted } from './showSubmitted';
import type { ShiftStatus, WorkOrder } from './WorkOrder';

const codes = Authority.deskSchedule;

/** The server's message if a colleague has already decided about the sheet. The list then shows their decision. */
const DECIDED = '该台班单状态不属于待审核';

export interface OpenedSheet extends WorkOrder {
  id: string;
}

/** The actions for a sheet, for the customer's or the merchant's side. */
export function workOrderActions(type: SideName): Action<OpenedSheet>[] {
  const isIn = (sheet: WorkOrder, status: ShiftStatus) => statusOnSide(sheet, type).status === status;
  return [
    {
      name: '修改',
      icon: 'bubble_add_customer',
      when: sheet => type === 'customer' && isIn(sheet, 'WAIT_CONFIRM'),
      run: ({ workOrderId }) => $navigate('NewDeskSchedule', { type: 'update', dataSource: { workOrderId } }),
    },
    ...reviewActions<OpenedSheet>({
      isWaiting: sheet => isIn(sheet, 'WAIT_CHECK'),
      pass: {
        name: '审核通过',
        code: codes.DESK_SCHEDULE_CONFIRM,
        question: {
          title: '温馨提示',
          text: '审核通过后不可撤回，是否确认通过？',
          confirm: '确定通过',
        },
        send: ({ workOrderId }) => api.deskSchedule.confirm({ workOrderId }),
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
