import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { runTask } from '@/kit/screen/runTask';
import { Authority } from '@/stores/Authority';
import { explainFreight } from '../carriers/explainFreight';
import type { MachineLine } from '@/modules/component/siteRecord/MachineLines';
import type { FactItem } from '@/modules/component/siteRecord/Fact';
import type { EnterApply, EnterLineProgress } from '../records/EnterApply';
import { applicantRows, customerRows, vehiclesRow } from './applyRows';
import { projectRows } from '@/modules/component/siteRecord/siteRows';
import { bdActions } from '@/modules/component/staff/bdActions';

const { enterApplyDistribute, enterApplyCancel } = Authority.enterApply;

/** The actions of an entry application. */
export const enterApplyActions: Action<EnterApply>[] = [
  ...bdActions<EnterApply>({
    codes: { assign: enterApplyDistribute, change: enterApplyDistribute },
    idOf: ({ enterApplyId }) => enterApplyId,
    needsBd: ({ status }) => status !== 'CANCEL',
    send: (enterApplyId, { deliverBdId }) => api.enter.distributeBD({ enterApplyId, deliverBdId }),
  }),
  {
    name: '取消',
    icon: 'new_option_icon_close',
    code: enterApplyCancel,
    when: ({ status }) => status === 'WAITING_FOR_DEPART',
    run: async ({ enterApplyId }) => {
      const text = '若已联系商户，相关的商户进场通知单也将一并取消，确定取消吗？';
      if (!(await ask({ title: '取消进场申请', text, cancel: '再想想' }))) return;
      await runTask(async () => {
        await api.enter.enterApplyCancel({ enterApplyId });
        recordChanged(enterApplyId);
      });
    },
  },
];

export const enterApplyFacts = (apply: EnterApply): FactItem[] => [
  { name: '进场申请单编号', value: apply.code, alone: true },
  { name: '客户BD', value: apply.salesBdName },
  { name: '交付BD', value: apply.deliverBdName },
  { name: '合作模式', value: getCooperationModeName(apply.cooperationMode) },
];

/** Says who has to act before any machine can come. Returns nothing once merchants have received their notices. */
export const obstacleOf = ({ noticeTenantCount, tenantOrderIds }: EnterApply) => {
  if (noticeTenantCount) return undefined;
  return tenantOrderIds?.length
    ? '尚未通知商户进场，请联系调度及时处理'
    : '尚未创建商户订单，请联系调度或商户BD处理';
};

/** One line of an application: a model, how many machines of it are needed, and for how long. */
export const enterLine = (line: EnterLineProgress): MachineLine => ({
  name: line.deviceName,
  amount: `${line.num ?? '-'}台x${line.unitValue ?? '-'}${line.unitName ?? ''}`,
  tags: line.deviceLeasingTags,
  remarks: !!line.remarks && `进场需求备注：${line.remarks}`,
});

export const enterApplyLines = ({ enterApplyDevices }: EnterApply): MachineLine[] =>
  enterApplyDevices.map(line => ({
    ...enterLine(line),
    counts: [
      ['已转派', line.noticeNum],
      ['已发车', line.sendNum],
      ['已进场', line.enterNum],
    ],
  }));

export function enterApplySections(apply: EnterApply): RecordSection[] {
  const { enterApplyId } = apply;
  return [
    {
      rows: [
        vehiclesRow(apply),
        {
          name: '往返运费',
          value: apply.logisticsAmount || 0,
          icon: 'help_circle',
          onPress: () => void explainFreight(),
        },
      ],
    },
    {
      rows: [
        {
          name: '已通知商户',
          value: `${apply.noticeTenantNum || 0}家`,
          onPress: () => $navigate('NoticeTenantPage', { enterApplyId, type: 'enter' }),
        },
      ],
    },
    { rows: projectRows(apply, { name: '用车地址', place: apply.deliveryAddress }, '现场接收人') },
    {
      rows: [
        ...customerRows(apply),
        ...(apply.isPrepayment
          ? ([
              { name: '租金预付金额', value: `${apply.prepaymentAmount || 0}元` },
              { name: '运费预付金额', value: `${apply.preLogisticsAmount || 0}元` },
              { name: '预付凭证', value: apply.preProofFiles, type: 'imgList' },
            ] as const)
          : []),
        ...applicantRows(apply),
        { name: '调度', value: apply.dispatchBdName },
      ],
    },
  ];
}

/** The parameters that the device lists of an application are opened with. */
export const entryDeviceParams = (apply: EnterApply) =>
  pick(apply, [
    'enterApplyId',
    'customerId',
    'customerName',
    'projectName',
    'projectAddr',
    'customerOrderId',
    'preEntryTime',
    'partyBName',
  ]);
