import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import type { Action } from '@/kit/screen/Action';
import { ask, type Question } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { recordChanged } from '@/kit/screen/recordChanges';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { runTask } from '@/kit/screen/runTask';
import type { FactItem } from '@/modules/component/siteRecord/Fact';
import type { MachineLine } from '@/modules/component/siteRecord/MachineLines';
import { projectRows } from '@/modules/component/siteRecord/siteRows';
import { bdActions } from '@/modules/component/staff/bdActions';
import { Authority } from '@/stores/Authority';
import type { ExitApply, ExitLineProgress } from '../records/ExitApply';
import { applicantRows, customerRows, loadingPlace, vehiclesRow } from './applyRows';

const { exitApplyDistribute, exitApplyCancel } = Authority.exitApply;

const CONFIRM_CANCEL: Question = {
  title: '取消退场申请',
  text: '取消退场申请后，关联的商户退场通知单也将一并取消。确定取消吗？',
  cancel: '再想想',
};

const cannotCancel = (text: string): Question => ({ title: '无法取消退场申请', text, cancel: '' });

/** The dialog for each result of `exit.checkApplyCancel`: it asks to confirm, or says why it can't be cancelled. */
const cancelQuestion = (state: number): Question => {
  if (state === 0) return CONFIRM_CANCEL;
  return cannotCancel(
    state === 1
      ? '该退场申请存在待审核的纸质确认单，无法取消。如需取消，请联系调度驳回纸质确认单后再次尝试。'
      : '该退场申请内的部分设备已确认退场，无法取消。',
  );
};

/** The actions of an exit application. */
export const exitApplyActions: Action<ExitApply>[] = [
  ...bdActions<ExitApply>({
    codes: { assign: exitApplyDistribute, change: exitApplyDistribute },
    idOf: ({ exitApplyId }) => exitApplyId,
    needsBd: ({ status }) => status !== 'CANCEL',
    send: (exitApplyId, { deliverBdId }) => api.exit.distributeBD({ exitApplyId, deliverBdId }),
    done: '操作成功~！',
  }),
  {
    name: '取消',
    icon: 'new_option_icon_close',
    code: exitApplyCancel,
    when: ({ status }) => status === 'WAITING_END_LEASE' || status === 'WAITING_CONFIRM',
    run: async ({ exitApplyId }) => {
      const state = await loadForNextStep(() => api.exit.checkApplyCancel({ exitApplyId }));
      if (state === undefined || !(await ask(cancelQuestion(state))) || state !== 0) return;
      await runTask(async () => {
        await api.exit.exitApplyCancel({ exitApplyId });
        $toast('操作成功~！');
        recordChanged(exitApplyId);
      });
    },
  },
];

export const exitApplyFacts = (apply: ExitApply): FactItem[] => [
  { name: '计划退租时间', value: apply.preLeaseEndTime, alone: true },
  { name: '计划离场时间', value: apply.preLeaveTime, alone: true },
  { name: '客户BD', value: apply.salesBdName },
  { name: '交付BD', value: apply.deliverBdName },
  { name: '合作模式', value: getCooperationModeName(apply.cooperationMode) },
];

/** Machines of one model, and how many of them have reached each step of the exit. */
export const exitLine = (line: ExitLineProgress): MachineLine => ({
  name: line.deviceName,
  amount: `${line.num ?? '-'}台`,
  tags: line.deviceLeasingTags,
  counts: [
    ['待退租', line.waitingEndLeaseNum],
    ['待确认退场', line.waitingConfirmExitNum],
    ['回仓中', line.waitingLeaveNum],
    ['已退场', line.completeLeaveNum],
  ],
  remarks: !!line.remarks && `退场需求备注：${line.remarks}`,
});

export function exitApplySections(apply: ExitApply): RecordSection[] {
  const { exitApplyId } = apply;
  return [
    {
      rows: [vehiclesRow(apply)],
    },
    {
      rows: [
        {
          name: '关联退场通知',
          value: `${apply.noticeTenantNum || 0}家`,
          onPress: () => $navigate('NoticeTenantPage', { exitApplyId, type: 'exit' }),
        },
      ],
    },
    { rows: projectRows(apply, loadingPlace(apply), '现场交接人') },
    {
      rows: [...customerRows(apply), ...applicantRows(apply)],
    },
  ];
}

/** The parameters that the device lists of an application are opened with. */
export const exitDeviceParams = (apply: ExitApply) =>
  pick(apply, [
    'exitApplyId',
    'customerId',
    'customerName',
    'customerOrderId',
    'partyBName',
    'projectName',
    'projectAddr',
    'preLeaseEndTime',
    'preLeaveTime',
    'status',
  ]);
