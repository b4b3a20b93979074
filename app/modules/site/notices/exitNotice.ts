import { api } from '@/api/api';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import type { Action } from '@/kit/screen/Action';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { FactItem } from '@/modules/component/siteRecord/Fact';
import type { MachineLine } from '@/modules/component/siteRecord/MachineLines';
import { projectRows } from '@/modules/component/siteRecord/siteRows';
import { Authority } from '@/stores/Authority';
import { loadingPlace } from '../applies/applyRows';
import { exitLine } from '../applies/exitApply';
import { vehiclesText } from '../carriers/vehiclesText';
import type { ExitNotice } from '../records/ExitNotice';
import { changeCarrierAction } from './changeCarrierAction';

/** The actions of an exit notice. */
export const exitNoticeActions: Action<ExitNotice>[] = [
  changeCarrierAction({
    code: Authority.exitNotify.exitNotifyChange,
    idOf: ({ exitNoticeId }) => exitNoticeId,
    send: api.exitNotice.exitUpdateCarrier,
  }),
];

export const exitNoticeFacts = (notice: ExitNotice): FactItem[] => [
  { name: '计划退租时间', value: notice.preLeaseEndTime, alone: true },
  { name: '计划离场时间', value: notice.preLeaveTime, alone: true },
  { name: '合作模式', value: getCooperationModeName(notice.cooperationMode) },
  { name: '承运方', value: notice.logisticsMethodDesc },
  { name: '商户BD', value: notice.merchantsBdName },
  { name: '交付BD', value: notice.deliverBdName },
];

export const exitNoticeLines = ({ exitNoticeDevices }: ExitNotice): MachineLine[] =>
  exitNoticeDevices.map(line => ({
    ...exitLine(line),
    name: line.deviceCategoryName,
    remarks: !!line.remarks && `进场需求备注：${line.remarks}`,
  }));

export function exitNoticeSections(notice: ExitNotice): RecordSection[] {
  const { exitNoticeId, tenantId, logisticsMethod, logisticsAmount } = notice;
  return [
    {
      visible: !!logisticsMethod && logisticsMethod !== 'CUSTOMER',
      rows: [
        {
          name: '物流信息',
          value: vehiclesText(notice.logistics),
          onPress: () =>
            $navigate('LogisticsList', {
              exitNoticeId,
              logisticsMethod,
              logisticsType: 'EXIT_NOTICE',
              logisticsAmount,
            }),
        },
      ],
    },
    { rows: projectRows(notice, loadingPlace(notice), '现场交接人') },
    {
      rows: [
        {
          name: '商户编码',
          value: notice.tenantCode,
          onPress: () => $navigate('MerchantDetails', { id: tenantId }),
        },
        {
          name: '商户订单编码',
          value: notice.tenantOrderCode,
          onPress: () => $navigate('OrderDetails', { id: notice.tenantOrderId!, orderType: 'merchant' }),
        },
        {
          name: '关联退场申请',
          value: notice.exitApplyCode,
          onPress: () => $navigate('ExitApplyDetail', { exitApplyId: notice.exitApplyId }),
        },
        { name: '商户大区', value: notice.regionName },
        { name: '创建人', value: notice.creator },
        { name: '创建时间', value: notice.createTime },
      ],
    },
  ];
}
