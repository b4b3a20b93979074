import dayjs from 'dayjs';
import { sortBy } from 'es-toolkit';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { TimesheetStatus, WorkHours, WorkTimeFrame } from '@/modules/timesheet/WorkOrder';
import { date, time } from '../../model/clock';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { billedMonth } from '../bills/Bill';
import type { Authorizer } from '../customers/Authorizer';
import { samplePicture } from '../files/samplePicture';
import { supplierOf } from '../site/exitWorkflow';
import { siteOrderOf } from '../site/orderOfSite';
import type { ServiceDevice } from '../site/ServiceDevice';

/** The timesheet that a machine operator has handed in for one day. */
export interface Timesheet extends WorkHours {
  id: string;
  deviceId: string;
  operatorId: string;
  /** The machine operator has withdrawn the timesheet. */
  isWithdrawn?: boolean;
  customerStatus: TimesheetStatus;
  tenantStatus: TimesheetStatus;
  timeFrames: WorkTimeFrame[];
  paper: FileAttachment[];
  rejectReason?: string;
  submitTime: string;
  /** The user who approved the timesheet. */
  checkerId?: string;
  checkTime?: string;
}

const frames = (...spans: [begin: string, end: string][]): WorkTimeFrame[] =>
  spans.map(([durationBegin, durationEnd], index) => ({ durationBegin, durationEnd, sortNum: index + 1 }));

/** A timesheet as a machine operator hands it in, before it is checked. */
export const newTimesheet = (
  deviceId: string,
  operatorId: string,
  lead: Authorizer | undefined,
  daysAgo = 0,
): Omit<Timesheet, 'id'> => ({
  deviceId,
  operatorId,
  workDate: date(-daysAgo),
  customerStatus: 'WAIT_CHECK',
  tenantStatus: 'WAIT_CHECK',
  timeFrames: frames(['08:00', '16:00']),
  workDurationInput: '08:00',
  workDuration: 8,
  customerConfirmId: lead?.id,
  customerConfirmName: lead?.authorizerName,
  customerConfirmPhone: lead?.authorizerPhone,
  paper: samplePicture('纸质台班单'),
  // Timesheets for earlier days were handed in on the evening of that day.
  submitTime: daysAgo ? `${date(-daysAgo)} 23:30:00` : time(),
});

const checked = { checkerId: '1003', checkTime: time(-1) };

/** How many days ago, and the status of the timesheet on the customer's side and on the merchant's. */
const SAMPLES: [daysAgo: number, state: Partial<Timesheet>][] = [
  [1, {}],
  [2, {}],
  [
    3,
    {
      ...checked,
      customerStatus: 'WAIT_CONFIRM',
      tenantStatus: 'WAIT_CONFIRM',
      timeFrames: frames(['07:00', '11:00'], ['13:00', '17:30'], ['20:00', '23:00']),
      workDurationInput: '11:30',
      workDuration: 11.5,
      nightWorkDurationInput: '01:00',
      nightWorkDuration: 1,
      remark: '夜间赶工，已与现场确认',
    },
  ],
  [4, { ...checked, customerStatus: 'CONFIRMED', tenantStatus: 'WAIT_CONFIRM' }],
  [5, { ...checked, customerStatus: 'WAIT_CONFIRM', tenantStatus: 'CONFIRMED' }],
  [6, { customerStatus: 'REJECT', tenantStatus: 'REJECT', rejectReason: '工作时长与纸质单据不一致' }],
  [7, { ...checked, customerStatus: 'CONFIRMED', tenantStatus: 'CONFIRMED' }],
  // A day in a month that was billed already. The samples above take up the last seven days.
  [Math.max(8, dayjs().diff(billedMonth(1).endOf('month').startOf('day'), 'day')), {}],
];

/** Who confirms for the customer on the site. */
export const siteManagerOf = (model: Model, { orderId }: ServiceDevice): Authorizer | undefined =>
  where(model.authorizers.all, { customerId: siteOrderOf(model, orderId).customerId })[0];

/** The operator who hands in the timesheets of a machine: the first one who still works for its merchant. */
export const reporterOf = (model: Model, device: ServiceDevice): DeviceOperator | undefined =>
  device.operators.find(({ operatorId }) =>
    where(model.operators.all, { id: operatorId }).some(({ tenantIds }) =>
      tenantIds.includes(supplierOf(model, device)),
    ),
  );

/** Machines on a site without a timesheet for today. */
export const machinesWithoutTimesheet = (model: Model): ServiceDevice[] =>
  where(model.serviceDevices.all, { status: 'RENTING' }).filter(
    device =>
      reporterOf(model, device) &&
      !where(model.timesheets.all, { deviceId: device.id, workDate: date() }).length,
  );

/** Sample timesheets: the first machine with an operator has one in each status, the others have one to check. */
export function addTimesheetSamples(model: Model): void {
  const isBilled = ({ orderId }: ServiceDevice) => where(model.bills.all, { orderId }).length > 0;
  const machines = sortBy(
    where(model.serviceDevices.all, { status: 'RENTING' }).filter(({ operators }) => operators.length),
    [device => !isBilled(device)],
  );
  machines.forEach((device, index) => {
    const [operator] = device.operators;
    for (const [daysAgo, state] of (index ? SAMPLES.slice(0, 1) : SAMPLES).toReversed())
      model.timesheets.add({
        ...newTimesheet(device.id, operator!.operatorId, siteManagerOf(model, device), daysAgo),
        ...state,
      });
  });
}
