import dayjs from 'dayjs';
import type { SuspensionType } from '@/config/enums/suspensionEnums';
import type { SuspensionTerms } from '@/modules/suspension/Suspension';
import { where } from '../../lists';
import { date, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { samplePicture } from '../files/samplePicture';
import { eveOfFestival } from './offeredDevices';
import type { CustomerSuspension, TenantSuspension } from './Suspension';
import { approve } from './suspending';

const TERMS: Record<SuspensionType, Partial<SuspensionTerms>> = {
  SPRING_FESTIVAL: {},
  REPAIR: { repairReason: 'SELF_FAULT', repairRemark: '液压系统漏油，等待配件' },
  FORCE: { reasonExplain: '台风红色预警，全市停工', certificateFiles: samplePicture('停工通知') },
  SELF_REASON: { reasonType: 'INSPECTION', reasonExplain: '项目停工检查，预计三天' },
};

interface Sample {
  type: SuspensionType;
  /** The first and the last day, counted from today. */
  days: [from: number, to: number];
  status: CustomerSuspension['status'];
  /** The status of the merchant's suspension, once the customer's was approved. */
  merchant?: TenantSuspension['status'];
}

/** Oldest first. They are for the machines of one order in turn. */
const SAMPLES: Sample[] = [
  { type: 'REPAIR', days: [-12, -9], status: 'SIGNED', merchant: 'CONFIRMED' },
  { type: 'FORCE', days: [-1, 2], status: 'SIGNED', merchant: 'WAIT_CONFIRM' },
  { type: 'SELF_REASON', days: [3, 6], status: 'SIGNED', merchant: 'REJECT' },
  { type: 'SELF_REASON', days: [4, 7], status: 'CANCEL', merchant: 'CANCEL' },
  { type: 'SELF_REASON', days: [2, 5], status: 'REJECT' },
  { type: 'FORCE', days: [5, 8], status: 'WAIT_SIGN', merchant: 'PENDING' },
  { type: 'REPAIR', days: [7, 10], status: 'CHECKING' },
  { type: 'SELF_REASON', days: [6, 9], status: 'WAIT_CHECK' },
];

const REFUSED = '报停时间与现场情况不符，请核实后重新发起';

function addSample(model: Model, device: string, orderId: string, { type, days, status, merchant }: Sample) {
  const { opportunityId, salesBdId } = model.customerOrders.get(orderId);
  const { customerContacts, customerContactsPhone } = model.opportunities.get(opportunityId);
  const suspension = model.customerSuspensions.add({
    ...TERMS[type],
    type,
    orderId,
    deviceIds: [device],
    takeHandle: 'NO',
    beginTime: `${date(days[0])} 08:00:00`,
    endTime: `${date(days[1])} 18:00:00`,
    contactName: customerContacts,
    contactPhone: customerContactsPhone,
    applicantId: salesBdId,
    deliverBdId: merchant && '1003',
    createTime: time(Math.min(days[0], 0) - 1),
    status: 'CHECKING',
    rejectedReason: status === 'REJECT' ? REFUSED : undefined,
  });
  if (merchant) approve(model, suspension);
  suspension.status = status;
  for (const one of where(model.tenantSuspensions.all, { customerSuspensionId: suspension.id }))
    Object.assign(one, {
      status: merchant,
      rejectedReason: merchant === 'REJECT' ? REFUSED : undefined,
      createTime: suspension.createTime,
    });
}

/** Sample suspensions in each status on both sides, and one for the Spring Festival if its date is known. */
export function addSuspensionSamples(model: Model): void {
  const rented = (orderId: string) => where(model.serviceDevices.all, { orderId, status: 'RENTING' });
  const order = model.customerOrders.all.findLast(({ id }) => rented(id).length >= 4);
  if (!order) return;
  const { id: orderId } = order;
  const devices = rented(orderId).map(({ id }) => id);
  SAMPLES.forEach((sample, index) => addSample(model, devices[index % devices.length]!, orderId, sample));

  const eve = eveOfFestival();
  if (!eve) return;
  // A suspension can't begin in the past, or end more than thirty days after the eve.
  const from = Math.max(0, dayjs(eve).diff(date(), 'day') - 3);
  const days: Sample['days'] = [from, Math.min(from + 10, dayjs(eve).diff(date(), 'day') + 30)];
  addSample(model, devices[0]!, orderId, {
    type: 'SPRING_FESTIVAL',
    days,
    status: 'WAIT_SIGN',
    merchant: 'PENDING',
  });
}
