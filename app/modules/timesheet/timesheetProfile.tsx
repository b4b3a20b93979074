import { toList } from '@/api/normalizeReply';
import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import { TransferredFrom } from '@/modules/component/order/transferred';
import type { SideName } from '@/modules/component/party/PARTIES';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { changeTimeShowStr } from '@/services/dates';
import { TIMESHEET_SIDES, statusOnSide } from './timesheetSides';
import type { WorkOrder, WorkTimeFrame } from './WorkOrder';

/** The details of a timesheet, for the customer's or the merchant's side. */
export function timesheetProfile(timesheet: WorkOrder, type: SideName): RecordSection[] {
  const { party } = TIMESHEET_SIDES[type];
  const isCustomer = type === 'customer';
  return [
    {
      title: '订单信息',
      rows: [
        { name: party.name, value: timesheet[party.field] },
        { name: '工程名称', value: timesheet.projectName },
        { name: '服务单编号', value: timesheet.serviceDeviceCode },
        { name: '台班单编号', value: statusOnSide(timesheet, type).number },
        { name: '项目地点', value: timesheet.deliveryPlace },
        { name: '合作模式', value: getCooperationModeName(timesheet.cooperationMode) },
      ],
      // On a timesheet, `relationCustomerOrderCode` is always the former order, whatever its `orderType` is.
      note: <TransferredFrom {...timesheet} orderType={ORDER_TYPE.TRANSFER_ENTERPRISE} />,
    },
    {
      title: '设备信息',
      rows: [
        { name: '设备名称', value: timesheet.deviceName },
        { name: '设备规格', value: timesheet.deviceCategoryName },
        { name: '二维码ID', value: timesheet.qrCode },
        { name: '设备编号', value: timesheet.serialNumber },
        { name: '操作手', value: timesheet.operatorName },
      ],
    },
    {
      title: '台班信息',
      rows: [
        { name: '联系电话', value: timesheet.operatorPhone, type: 'phone' },
        { name: '施工日期', value: timesheet.workDate },
        { name: '现场负责人', value: timesheet.customerConfirmName || timesheet.tenantSignerName },
        {
          name: '联系电话',
          value: timesheet.customerConfirmPhone || timesheet.tenantSignerPhone,
          type: 'phone',
        },
        ...toList<WorkTimeFrame>(timesheet.workTimeFrameList).map(
          ({ durationBegin, durationEnd }, index) => ({
            name: `工作时间段(${index + 1})`,
            value: [durationBegin, durationEnd].filter(Boolean).join('至'),
          }),
        ),
        { name: '今日总工作时长', value: changeTimeShowStr(timesheet.workDurationInput) },
        { name: '其中夜间工作时长', value: changeTimeShowStr(timesheet.nightWorkDurationInput) },
        { name: '提交时间', value: timesheet.submitTime },
        { name: '电子台班单', value: timesheet.workOrderFiles, type: 'pdf' },
        { name: '纸质台班单', value: timesheet.workOrderPaperFileList, type: 'imgList' },
        { name: '调度负责人', value: timesheet.dispatchUserName, visible: isCustomer },
        { name: '审核人', value: timesheet.approveUserName, visible: isCustomer },
        { name: '审核时间', value: timesheet.approveCheckTime, visible: isCustomer },
        { name: '备注', value: timesheet.remark, visible: !!timesheet.remark },
        { name: '驳回原因：', value: timesheet.rejectReason, visible: !!timesheet.rejectReason },
      ],
    },
  ];
}
