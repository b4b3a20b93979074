import { omit } from 'es-toolkit';
import type {
  DeskScheduleRequest,
  SheetReply,
  ShiftStatus,
  WorkOrder,
} from '@/modules/deskSchedule/WorkOrder';
import { Authority } from '@/stores/Authority';
import { area, type Call, type OutsideAction } from '../../Area';
import { type PageQuery, paginate, search, where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { readableCustomers } from '../customers/customerRights';
import { signedDocumentFile } from '../files/signedDocuments';
import { dictText } from '../lookUps/dictionaries';
import { findUser } from '../people/users';
import { type DeskSchedule, newSheet, siteManagerOf, reporterOf, machinesWithoutSheet } from './DeskSchedule';
import { workBase } from './workBase';

type Side = 'customer' | 'tenant';

const codes = Authority.deskSchedule;

const SIDES = {
  customer: { code: codes.DESK_SCHEDULE_CUSTOMER, status: 'customerStatus', party: 'lesseeName' },
  tenant: { code: codes.DESK_SCHEDULE_TENANT, status: 'tenantStatus', party: 'rentName' },
} as const;

function sheetRecord(call: Call, schedule: DeskSchedule): WorkOrder {
  const { model, origin } = call;
  const { id, deviceId, operatorId, customerStatus, tenantStatus, checkerId } = schedule;
  const device = model.serviceDevices.get(deviceId);
  const { name, phone } = model.operators.get(operatorId);
  return {
    ...workBase(call, device),
    ...omit(schedule, ['id', 'deviceId', 'isWithdrawn', 'timeFrames', 'paper', 'checkerId', 'checkTime']),
    workOrderId: id,
    status: schedule.isWithdrawn ? 'WAIT_UPLOAD' : 'SUBMITTED',
    customerStatusDesc: dictText('WORK_ORDER_STATUS_CUSTOMER', customerStatus),
    tenantStatusDesc: dictText('WORK_ORDER_STATUS_TENANT', tenantStatus),
    codeCustomer: `KTB${id}`,
    codeTenant: `STB${id}`,
    operatorName: name,
    operatorPhone: phone,
    workTimeFrameList: schedule.timeFrames,
    // Instead of a list with one file, the server sends the file itself.
    workOrderFiles: signedDocumentFile(origin, { id, pdfTemplate: 'DESK_SCHEDULE' }) as never,
    workOrderPaperFileList: schedule.paper,
    dispatchUserName: '调度中心 许宁',
    approveUserName: checkerId && findUser({ id: checkerId }).realName,
    approveCheckTime: schedule.checkTime,
  };
}

const customerIdOf = ({ model }: Call, { deviceId }: DeskSchedule) => {
  const { subletId } = model.serviceDevices.get(deviceId);
  return model.opportunities.get(model.subletOrders.get(subletId).opportunityId).customerId;
};

/** The sheets of customers that the user may see. */
function readableSheets(call: Call): DeskSchedule[] {
  const customers = new Set(readableCustomers(call).map(({ id }) => id));
  return call.model.deskSchedules.all.filter(schedule => customers.has(customerIdOf(call, schedule)));
}

const readableSheet = (call: Call, id?: string) =>
  where(readableSheets(call), { id })[0] ?? refuse('记录不存在或已被删除');

interface SheetQuery extends PageQuery {
  customerStatus?: string;
  tenantStatus?: string;
  condition?: string;
}

const list = (side: Side) => (call: Call, query: SheetQuery) => {
  const { code, status, party } = SIDES[side];
  requirePermission(call.user, code);
  const sheets = readableSheets(call).filter(({ isWithdrawn }) => !isWithdrawn);
  const rows = where(sheets, { [status]: query[status] }).map(sheet => sheetRecord(call, sheet));
  return paginate(search(rows, query.condition, ['operatorName', party]), query);
};

const details =
  (side: Side) =>
  (call: Call, { workOrderId }: { workOrderId: string }) => {
    requirePermission(call.user, SIDES[side].code);
    return sheetRecord(call, readableSheet(call, workOrderId));
  };

/** The sheet, if it has this status on the customer's side. */
function sheetWithStatus(
  call: Call,
  id: string | undefined,
  status: ShiftStatus,
  otherwise: string,
): DeskSchedule {
  const sheet = readableSheet(call, id);
  if (sheet.isWithdrawn) refuse('台班单已被取消');
  return sheet.customerStatus === status ? sheet : refuse(otherwise);
}

/** Tells the app whether the month of the sheet has been billed already. */
function billedReply({ model }: Call, { deviceId, workDate }: DeskSchedule): SheetReply {
  const { orderId } = model.serviceDevices.get(deviceId);
  const bills = where(model.bills.all, { side: 'customer', orderId, month: workDate.slice(0, 7) });
  return { billed: bills.some(({ status }) => status !== 'PRE_BILL') };
}

const bothSides = (status: ShiftStatus) => ({ customerStatus: status, tenantStatus: status });

/** Corrects the hours of a sheet. Both the customer and the merchant then have to confirm it again. */
function correctHours(call: Call, form: DeskScheduleRequest): SheetReply {
  requirePermission(call.user, codes.DESK_SCHEDULE_CUSTOMER);
  const sheet = sheetWithStatus(call, form.workOrderId, 'WAIT_CONFIRM', '台班单状态已变化，请刷新后重试');
  const { timeFrameList, paperFileList = [], workDuration, ...fields } = form;
  requireFields(form, {
    customerConfirmId: '现场负责人',
    timeFrameList: '工作时间段',
    workDurationInput: '今日总工作时长',
  });
  if (!Number(workDuration)) refuse('今日总工作时长不能为空');
  const isWhole = timeFrameList.every(({ durationBegin, durationEnd }) => durationBegin && durationEnd);
  if (!isWhole) refuse('工作时间段需填写开始和结束时间');
  Object.assign(sheet, omit(fields, ['workOrderId', 'operatorId', 'workDate']), {
    ...bothSides('WAIT_CONFIRM'),
    workDuration,
    timeFrames: timeFrameList,
    paper: paperFileList,
  });
  return billedReply(call, sheet);
}

const operatorOf = ({ operators }: Model, { operatorId }: DeskSchedule) => operators.get(operatorId).name;

/** An action of people on the site, for the sheets for which `isOffered` returns true. */
const sheetAction = (
  label: string,
  isOffered: (sheet: DeskSchedule) => boolean,
  change: () => Partial<DeskSchedule>,
): OutsideAction => ({
  label,
  choices: model =>
    model.deskSchedules.all.filter(isOffered).map(sheet => ({
      value: sheet.id,
      label: `${sheet.id} ${sheet.workDate} ${operatorOf(model, sheet)}`,
    })),
  run: (model, id) => void model.deskSchedules.change(id, change()),
});

const confirmAction = (label: string, status: 'customerStatus' | 'tenantStatus') =>
  sheetAction(
    label,
    sheet => !sheet.isWithdrawn && sheet[status] === 'WAIT_CONFIRM',
    () => ({ [status]: 'CONFIRMED' }),
  );

const isWithOperator = ({ isWithdrawn, customerStatus }: DeskSchedule) =>
  !!isWithdrawn || customerStatus === 'REJECT';

/** Shift sheets (台班单): the work of machines and their operators, day by day. */
export const deskSchedules = area({
  title: '台班单',
  handlers: {
    'deskSchedule.listCustomer': list('customer'),
    'deskSchedule.listTenant': list('tenant'),
    'deskSchedule.detailCustomer': details('customer'),
    'deskSchedule.detailTenant': details('tenant'),

    'deskSchedule.detailBaseInfo': (call, { workBaseInfoId }) => {
      const device = call.model.serviceDevices.get(workBaseInfoId);
      return { ...workBase(call, device), operatorInfoList: device.operators };
    },

    'deskSchedule.getCustomerAuthorizer': (call, { workBaseInfoId }) => {
      const { customerId } = workBase(call, call.model.serviceDevices.get(workBaseInfoId));
      return where(call.model.authorizers.all, { customerId }).map(
        ({ id: customerAuthorizerId, authorizerName, authorizerPhone }) => ({
          customerAuthorizerId,
          authorizerName,
          authorizerPhone,
        }),
      );
    },

    'deskSchedule.confirm': (call, { workOrderId }) => {
      requirePermission(call.user, codes.DESK_SCHEDULE_CONFIRM);
      const sheet = sheetWithStatus(call, workOrderId, 'WAIT_CHECK', '该台班单状态不属于待审核');
      Object.assign(sheet, { ...bothSides('WAIT_CONFIRM'), checkerId: call.user.id, checkTime: time() });
    },

    'deskSchedule.reject': (call, form) => {
      requirePermission(call.user, codes.DESK_SCHEDULE_REJECT);
      requireFields(form, { rejectReason: '驳回原因' });
      const sheet = sheetWithStatus(call, form.workOrderId, 'WAIT_CHECK', '该台班单状态不属于待审核');
      Object.assign(sheet, { ...bothSides('REJECT'), rejectReason: form.rejectReason });
      return billedReply(call, sheet);
    },

    'deskSchedule.update': correctHours,
  },
  outside: [
    {
      label: '机手提交台班单',
      choices: model =>
        machinesWithoutSheet(model).map(device => ({
          value: device.id,
          label: `${device.serialNumber} ${reporterOf(model, device)!.operatorName}`,
        })),
      run: (model, id) => {
        const device = model.serviceDevices.get(id);
        const { operatorId } = reporterOf(model, device)!;
        model.deskSchedules.add(newSheet(id, operatorId, siteManagerOf(model, device)));
      },
    },
    sheetAction('机手重新提交台班单', isWithOperator, () => ({
      ...bothSides('WAIT_CHECK'),
      isWithdrawn: false,
      rejectReason: undefined,
      submitTime: time(),
    })),
    sheetAction(
      '机手撤回台班单',
      ({ isWithdrawn, customerStatus }) => !isWithdrawn && customerStatus === 'WAIT_CHECK',
      () => ({ isWithdrawn: true }),
    ),
    confirmAction('现场负责人确认台班单', 'customerStatus'),
    confirmAction('商户确认台班单', 'tenantStatus'),
  ],
});
