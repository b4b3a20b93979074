import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { recordChanged } from '@/kit/screen/recordChanges';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { runTask } from '@/kit/screen/runTask';
import { Authority } from '@/stores/Authority';
import { enterLine } from '../applies/enterApply';
import { explainFreight } from '../carriers/explainFreight';
import { vehiclesText } from '../carriers/vehiclesText';
import type { FactItem } from '@/modules/component/siteRecord/Fact';
import type { MachineLine } from '@/modules/component/siteRecord/MachineLines';
import type { EnterNotice } from '../records/EnterNotice';
import { customerOrderRow, projectRows } from '@/modules/component/siteRecord/siteRows';
import { changeCarrierAction } from './changeCarrierAction';

const codes = Authority.enterNotify;

/** The actions of an entry notice. */
export const enterNoticeActions = (onCancelled: (id: string) => void): Action<EnterNotice>[] => [
  changeCarrierAction({
    code: codes.enterNotifyChange,
    idOf: ({ enterNoticeId }) => enterNoticeId,
    send: api.enterNotice.updateCarrier,
  }),
  {
    name: '取消进场通知',
    code: codes.enterNotifyCancel,
    when: ({ status }) => status === 'WAITING_FOR_DEPART',
    run: async ({ enterNoticeId }) => {
      const text = '取消后，当前商户无需调度设备进场，可重新向其他商户发起进场通知。确定取消吗？';
      if (!(await ask({ title: '取消进场通知', text, cancel: '再想想' }))) return;
      await runTask(async () => {
        await api.enterNotice.cancel({ enterNoticeId });
        onCancelled(enterNoticeId);
        $toast('已取消！');
        recordChanged(enterNoticeId);
      });
    },
  },
  {
    name: '去发车',
    code: codes.enterNotifyDeviceConfirm,
    bar: 'main',
    when: ({ status }) => status === 'WAITING_FOR_DEPART' || status === 'PARTIAL_DEPART',
    run: async ({ enterNoticeId }) => {
      // The carrier may have been changed since the notice was loaded.
      const notice = await loadForNextStep(() => api.enterNotice.detail({ enterNoticeId }));
      if (!notice) return;
      $push('CustomWebView', {
        uri: '/delivery',
        ...pick(notice, ['enterNoticeDevices', 'tenantId', 'logisticsMethod']),
        enterNoticeId,
      });
    },
  },
];

export const enterNoticeFacts = (notice: EnterNotice): FactItem[] => [
  { name: '进场通知单编码', value: notice.code, alone: true },
  { name: '商户BD', value: notice.merchantsBdName },
  { name: '交付BD', value: notice.deliverBdName },
  { name: '合作模式', value: getCooperationModeName(notice.cooperationMode) },
  { name: '承运方', value: notice.logisticsMethodDesc },
];

export const enterNoticeLines = ({ enterNoticeDevices }: EnterNotice): MachineLine[] =>
  enterNoticeDevices.map(line => ({
    ...enterLine(line),
    counts: [
      ['已发车', line.sendNum],
      ['已进场', line.enterNum],
    ],
  }));

/** The platform's vehicles can be edited in the app, those of others are read-only. */
function openVehicles({ enterNoticeId, logisticsMethod, logistics, logisticsAmount = 0 }: EnterNotice) {
  if (!logisticsMethod) return $toast('没有承运方信息');
  if (logisticsMethod !== 'PLATFORM') return $navigate('LogisticsListShow', { logistics, logisticsAmount });
  return $navigate('LogisticsList', {
    enterNoticeId,
    logisticsMethod,
    logisticsType: 'ENTER_NOTICE',
    logisticsAmount,
  });
}

export const enterNoticeSections = (notice: EnterNotice): RecordSection[] => [
  {
    rows: [
      { name: '物流信息', value: vehiclesText(notice.logistics), onPress: () => openVehicles(notice) },
      {
        name: '往返运费',
        value: notice.logisticsAmount || 0,
        icon: 'help_circle',
        onPress: () => void explainFreight(),
      },
    ],
  },
  { rows: projectRows(notice, { name: '用车地址', place: notice.deliveryAddress }, '现场接收人') },
  {
    rows: [
      {
        name: '商户编码',
        value: notice.tenantCode,
        onPress: () => $navigate('MerchantDetails', { id: notice.tenantId }),
      },
      {
        name: '商户租赁订单',
        value: notice.tenantOrderCode,
        onPress: () => $navigate('OrderDetails', { id: notice.tenantOrderId!, orderType: 'merchant' }),
      },
      {
        name: '关联进场申请',
        value: notice.enterApplyCode,
        onPress: () => $navigate('EnterApplyDetail', { enterApplyId: notice.enterApplyId }),
      },
      customerOrderRow('关联客户订单', notice),
      { name: '商户大区', value: notice.regionName },
      { name: '创建人', value: notice.creator },
      { name: '创建时间', value: notice.createTime },
    ],
  },
];
