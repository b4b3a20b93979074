import { omit } from 'es-toolkit';
import type {
  DeskScheduleRequest,
  TimesheetReply,
  TimesheetStatus,
  WorkOrder,
} from '@/modules/timesheet/WorkOrder';
import { Authority } from '@/stores/Authority';
import { area, type Call, type OutsideAction } from '../../Area';
import { type PageQuery, paginate, search, where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { readableCustomers } from '../customers/customerRights';
import { signedDocumentFile } from '../files/signedDocuments';
import { dictText } from '../referenceData/dictionaries';
import { findUser } from '../people/users';
import {
  type Timesheet,
  newTimesheet,
  siteManagerOf,
  reporterOf,
  machinesWithoutTimesheet,
} from './Timesheet';
import { workBase } from './workBase';

type Side = 'customer' | 'tenant';

const codes = Authority.deskSchedule;

const SIDES = {
  customer: { code: codes.DESK_SCHEDULE_CUSTOMER, status: 'customerStatus', party: 'lesseeName' },
  tenant: { code: codes.DESK_SCHEDULE_TENANT, status: 'tenantStatus', party: 'rentName' },
} as const;

function timesheetRecord(call: Call, timesheet: Timesheet): WorkOrder {
  const { model, origin } = call;
  const { id, deviceId, operatorId, customerStatus, tenantStatus, checkerId } = timesheet;
  const device = model.serviceDevices.get(deviceId);
  const { name, phone } = model.operators.get(operatorId);
  return {
    ...workBase(call, device),
    ...omit(timesheet, ['id', 'deviceId', 'isWithdrawn', 'timeFrames', 'paper', 'checkerId', 'checkTime']),
    workOrderId: id,
    status: timesheet.isWithdrawn ? 'WAIT_UPLOAD' : 'SUBMITTED',
    customerStatusDesc: dictText('WORK_ORDER_STATUS_CUSTOMER', customerStatus),
    tenantStatusDesc: dictText('WORK_ORDER_STATUS_TENANT', tenantStatus),
    codeCustomer: `KTB${id}`,
    codeTenant: `STB${id}`,
    operatorName: name,
    operatorPhone: phone,
    workTimeFrameList: timesheet.timeFrames,
    // Instead of a list with one file, the server sends the file itself.
    workOrderFiles: signedDocumentFile(origin, { id, pdfTemplate: 'DESK_SCHEDULE' }) as never,
    workOrderPaperFileList: timesheet.paper,
    dispatchUserName: '调度中心 许宁',
    approveUserName: checkerId && findUser({ id: checkerId }).realName,
    approveCheckTime: timesheet.checkTime,
  };
}

const customerIdOf = ({ model }: Call, { deviceId }: Timesheet) => {
  const { subletId } = model.serviceDevices.get(deviceId);
  return model.opportunities.get(model.subletOrders.get(subletId).opportunityId).customerId;
};

/** The timesheets of customers that the user may see. */
function readableTimesheets(call: Call): Timesheet[] {
  const customers = new Set(readableCustomers(call).map(({ id }) => id));
  return call.model.timesheets.all.filter(timesheet => customers.has(customerIdOf(call, timesheet)));
}

const readableTimesheet = (call: Call, id?: string) =>
  where(readableTimesheets(call), { id })[0] ?? refuse('记录不存在或已被删除');

interface TimesheetQuery extends PageQuery {
  customerStatus?: string;
  tenantStatus?: string;
  condition?: string;
}

const list = (side: Side) => (call: Call, query: TimesheetQuery) => {
  const { code, status, party } = SIDES[side];
  requirePermission(call.user, code);
  const timesheets = readableTimesheets(call).filter(({ isWithdrawn }) => !isWithdrawn);
  const rows = where(timesheets, { [status]: query[status] }).map(timesheet =>
    timesheetRecord(call, timesheet),
  );
  return paginate(search(rows, query.condition, ['operatorName', party]), query);
};

const details =
  (side: Side) =>
  (call: Call, { workOrderId }: { workOrderId: string }) => {
    requirePermission(call.user, SIDES[side].code);
    return timesheetRecord(call, readableTimesheet(call, workOrderId));
  };

/** The timesheet, if it has this status on the customer's side. */
function timesheetWithStatus(
  call: Call,
  id: string | undefined,
  status: TimesheetStatus,
  otherwise: string,
): Timesheet {
  const timesheet = readableTimesheet(call, id);
  if (timesheet.isWithdrawn) refuse('台班单已被取消');
  return timesheet.customerStatus === status ? timesheet : refuse(otherwise);
}

/** Tells the app whether the month of the timesheet has been billed already. */
function billedReply({ model }: Call, { deviceId, workDate }: Timesheet): TimesheetReply {
  const { orderId } = model.serviceDevices.get(deviceId);
  const bills = where(model.bills.all, { side: 'customer', orderId, month: workDate.slice(0, 7) });
  return { billed: bills.some(({ status }) => status !== 'PRE_BILL') };
}

const bothSides = (status: TimesheetStatus) => ({ customerStatus: status, tenantStatus: status });

/** Corrects the hours of a timesheet. Both the customer and the merchant then have to confirm it again. */
function correctHours(call: Call, form: DeskScheduleRequest): TimesheetReply {
  requirePermission(call.user, codes.DESK_SCHEDULE_CUSTOMER);
  const timesheet = timesheetWithStatus(
    call,
    form.workOrderId,
    'WAIT_CONFIRM',
    '台班单状态已变化，请刷新后重试',
  );
  const { timeFrameList, paperFileList = [], workDuration, ...fields } = form;
  requireFields(form, {
    customerConfirmId: '现场负责人',
    timeFrameList: '工作时间段',
    workDurationInput: '今日总工作时长',
  });
  if (!Number(workDuration)) refuse('今日总工作时长不能为空');
  const isWhole = timeFrameList.every(({ durationBegin, durationEnd }) => durationBegin && durationEnd);
  if (!isWhole) refuse('工作时间段需填写开始和结束时间');
  Object.assign(timesheet, omit(fields, ['workOrderId', 'operatorId', 'workDate']), {
    ...bothSides('WAIT_CONFIRM'),
    workDuration,
    timeFrames: timeFrameList,
    paper: paperFileList,
  });
  return billedReply(call, timesheet);
}

const operatorOf = ({ operators }: Model, { operatorId }: Timesheet) => operators.get(operatorId).name;

/** An action of people on the site, for the timesheets for which `isOffered` returns true. */
const timesheetAction = (
  label: string,
  isOffered: (timesheet: Timesheet) => boolean,
  change: () => Partial<Timesheet>,
): OutsideAction => ({
  label,
  choices: model =>
    model.timesheets.all.filter(isOffered).map(timesheet => ({
      value: timesheet.id,
      label: `${timesheet.id} ${timesheet.workDate} ${operatorOf(model, timesheet)}`,
    })),
  run: (model, id) => void model.timesheets.change(id, change()),
});

const confirmAction = (label: string, status: 'customerStatus' | 'tenantStatus') =>
  timesheetAction(
    label,
    timesheet => !timesheet.isWithdrawn && timesheet[status] === 'WAIT_CONFIRM',
    () => ({ [status]: 'CONFIRMED' }),
  );

const isWithOperator = ({ isWithdrawn, customerStatus }: Timesheet) =>
  !!isWithdrawn || customerStatus === 'REJECT';

/** Timesheets (台班单): the work of machines and their operators, day by day. */
export const timesheets = area({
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
      const timesheet = timesheetWithStatus(call, workOrderId, 'WAIT_CHECK', '该台班单状态不属于待审核');
      Object.assign(timesheet, { ...bothSides('WAIT_CONFIRM'), checkerId: call.user.id, checkTime: time() });
    },

    'deskSchedule.reject': (call, form) => {
      requirePermission(call.user, codes.DESK_SCHEDULE_REJECT);
      requireFields(form, { rejectReason: '驳回原因' });
      const timesheet = timesheetWithStatus(call, form.workOrderId, 'WAIT_CHECK', '该台班单状态不属于待审核');
      Object.assign(timesheet, { ...bothSides('REJECT'), rejectReason: form.rejectReason });
      return billedReply(call, timesheet);
    },

    'deskSchedule.update': correctHours,
  },
  outside: [
    {
      label: '机手提交台班单',
      choices: model =>
        machinesWithoutTimesheet(model).map(device => ({
          value: device.id,
          label: `${device.serialNumber} ${reporterOf(model, device)!.operatorName}`,
        })),
      run: (model, id) => {
        const device = model.serviceDevices.get(id);
        const { operatorId } = reporterOf(model, device)!;
        model.timesheets.add(newTimesheet(id, operatorId, siteManagerOf(model, device)));
      },
    },
    timesheetAction('机手重新提交台班单', isWithOperator, () => ({
      ...bothSides('WAIT_CHECK'),
      isWithdrawn: false,
      rejectReason: undefined,
      submitTime: time(),
    })),
    timesheetAction(
      '机手撤回台班单',
      ({ isWithdrawn, customerStatus }) => !isWithdrawn && customerStatus === 'WAIT_CHECK',
      () => ({ isWithdrawn: true }),
    ),
    confirmAction('现场负责人确认台班单', 'customerStatus'),
    confirmAction('商户确认台班单', 'tenantStatus'),
  ],
});
