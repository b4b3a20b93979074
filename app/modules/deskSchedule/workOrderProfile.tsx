import { toList } from '@/api/normalizeReply';
import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import { TransferredFrom } from '@/modules/component/order/transferred';
import type { SideName } from '@/modules/component/party/PARTIES';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { changeTimeShowStr } from '@/services/dates';
import { SHEET_SIDES, statusOnSide } from './sheetSides';
import type { WorkOrder, WorkTimeFrame } from './WorkOrder';

/** The details of a sheet, for the customer's or the merchant's side. */
export function workOrderProfile(sheet: WorkOrder, type: SideName): RecordSection[] {
  const { party } = SHEET_SIDES[type];
  const isCustomer = type === 'customer';
  return [
    {
      title: '订单信息',
      rows: [
        { name: party.name, value: sheet[party.field] },
        { name: '工程名称', value: sheet.projectName },
        { name: '服务单编号', value: sheet.serviceDeviceCode },
        { name: '台班单编号', value: statusOnSide(sheet, type).number },
        { name: '项目地点', value: sheet.deliveryPlace },
        { name: '合作模式', value: getCooperationModeName(sheet.cooperationMode) },
      ],
      // On a sheet, `relationCustomerOrderCode` is always the former order, whatever its `orderType` is.
      note: <TransferredFrom {...sheet} orderType={ORDER_TYPE.TRANSFER_ENTERPRISE} />,
    },
    {
      title: '设备信息',
      rows: [
        { name: '设备名称', value: sheet.deviceName },
        { name: '设备规格', value: sheet.deviceCategoryName },
        { name: '二维码ID', value: sheet.qrCode },
        { name: '设备编号', value: sheet.serialNumber },
        { name: '操作手', value: sheet.operatorName },
      ],
    },
    {
      title: '台班信息',
      rows: [
        { name: '联系电话', value: sheet.operatorPhone, type: 'phone' },
        { name: '施工日期', value: sheet.workDate },
        { name: '现场负责人', value: sheet.customerConfirmName || sheet.tenantSignerName },
        { name: '联系电话', value: sheet.customerConfirmPhone || sheet.tenantSignerPhone, type: 'phone' },
        ...toList<WorkTimeFrame>(sheet.workTimeFrameList).map(({ durationBegin, durationEnd }, index) => ({
          name: `工作时间段(${index + 1})`,
          value: [durationBegin, durationEnd].filter(Boolean).join('至'),
        })),
        { name: '今日总工作时长', value: changeTimeShowStr(sheet.workDurationInput) },
        { name: '其中夜间工作时长', value: changeTimeShowStr(sheet.nightWorkDurationInput) },
        { name: '提交时间', value: sheet.submitTime },
        { name: '电子台班单', value: sheet.workOrderFiles, type: 'pdf' },
        { name: '纸质台班单', value: sheet.workOrderPaperFileList, type: 'imgList' },
        { name: '调度负责人', value: sheet.dispatchUserName, visible: isCustomer },
        { name: '审核人', value: sheet.approveUserName, visible: isCustomer },
        { name: '审核时间', value: sheet.approveCheckTime, visible: isCustomer },
        { name: '备注', value: sheet.remark, visible: !!sheet.remark },
        { name: '驳回原因：', value: sheet.rejectReason, visible: !!sheet.rejectReason },
      ],
    },
  ];
}
