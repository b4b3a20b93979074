import { labelOf } from '@/config/enums/enumTable';
import { EXIT_DEVICE_STATUS } from '@/config/enums/exitEnums';
import { LEASING_MODEL } from '@/config/enums/leaseEnums';
import { colorBy } from '@/kit/display/colorBy';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { LeaseTerms } from '../device/leaseTags';

declare module '@/api/Calls' {
  interface Calls {
    'order.fulfillmentList': (query: DeviceQuery & { customerOrderId: string }) => FulfillmentRecord[];
    'order.fulfillmentTenantList': (query: DeviceQuery & { tenantOrderId: string }) => FulfillmentRecord[];
  }
}

interface DeviceQuery {
  deviceServiceStatusEnum?: string;
}

interface AssignedOperator {
  operatorName?: string;
  operatorPhone?: string;
}

/** A leased device: on its way to the site, on the site, or on its way back. */
export interface ServiceDevice {
  serviceDeviceId?: string;
  status?: string;
  statusDesc?: string;
  /** Only a dedicated device has one. */
  qrCode?: string;
  serialNumber?: string;
  selfNo?: string;
  serviceDeviceCode?: string;
  departTime?: string;
  preArriveTime?: string;
  arriveTime?: string;
  leaseBeginTime?: string;
  preLeaseEndTime?: string;
  leaseEndTime?: string;
  serviceFee?: { num?: number; amountTotal?: number } | null;
  operators?: AssignedOperator[] | null;
  /** 1 while an uploaded paper confirmation waits for the dispatcher's review. */
  auditingPaperEnterConfirm?: number;
  auditingPaperExitConfirm?: number;
}

/** The devices of one model in an order. */
export interface FulfillmentRecord extends LeaseTerms {
  deviceName?: string;
  tags?: string[] | null;
  serviceDeviceList?: ServiceDevice[] | null;
}

export const deviceStatusColor = colorBy({
  green: ['ALREADY_DEPART', 'ALREADY_ARRIVE'],
  brown: ['WAITING_CONFIRM_APPROACH', 'WAITING_QUIT', 'WAITING_CONFIRM_EXIT'],
  red: ['REFUSE_APPROACH', 'WAITING_EXIT', 'COMPLETE_EXIT'],
  sapphire: ['RENTING'],
});

/** A status that this version doesn't know is shown as a dash. */
export const deviceStatusText = ({ status, statusDesc }: ServiceDevice): string =>
  (labelOf(EXIT_DEVICE_STATUS, status) && statusDesc) || '-';

/** The times of a device, each with the statuses in which it is shown. */
const TIMES: [name: string, field: keyof ServiceDevice, states: string[]][] = [
  ['发车时间：', 'departTime', ['ALREADY_DEPART', 'ALREADY_ARRIVE']],
  ['预计到达时间：', 'preArriveTime', ['ALREADY_DEPART']],
  ['实际到达时间：', 'arriveTime', ['ALREADY_ARRIVE', 'WAITING_CONFIRM_APPROACH']],
  ['进场起租时间：', 'leaseBeginTime', ['WAITING_CONFIRM_APPROACH', 'RENTING']],
  ['计划退租时间：', 'preLeaseEndTime', ['WAITING_QUIT', 'WAITING_CONFIRM_EXIT']],
  ['实际退租时间：', 'leaseEndTime', ['WAITING_EXIT', 'WAITING_CONFIRM_EXIT', 'COMPLETE_EXIT']],
];

export const feeText = ({ num = 0, amountTotal = 0 }: NonNullable<ServiceDevice['serviceFee']>) =>
  `共${num}项${amountTotal > 0 ? `，合计${amountTotal}元` : ''}`;

export const operatorText = ({ operatorName, operatorPhone }: AssignedOperator) =>
  [operatorName || '-', operatorPhone].filter(Boolean).join('  ');

export const isWet = ({ leasingModel }: Pick<FulfillmentRecord, 'leasingModel'>) =>
  leasingModel === LEASING_MODEL.WET_LEASE.value;

/** Further numbers that identify the machine, below the one at the top. */
export const identityRows = ({ qrCode, selfNo }: ServiceDevice): InfoCardItem[] => [
  { name: '二维码ID：', value: qrCode, visible: !!qrCode },
  { name: '设备自编号：', value: selfNo, visible: !!selfNo },
];

export const feeRow = ({ serviceFee }: ServiceDevice): InfoCardItem => ({
  name: '附加费用：',
  value: serviceFee && feeText(serviceFee),
  visible: (serviceFee?.num ?? 0) > 0,
});

export const operatorRow = ({ operators }: ServiceDevice, visible: boolean): InfoCardItem => ({
  name: '机手：',
  value: operators?.map(operatorText),
  visible,
});

export function deviceRows(group: FulfillmentRecord, device: ServiceDevice): InfoCardItem[] {
  const { status = '' } = device;
  return [
    ...identityRows(device),
    { name: '设备服务单：', value: device.serviceDeviceCode },
    ...TIMES.map(([name, field, states]) => ({
      name,
      value: device[field],
      visible: states.includes(status),
    })),
    feeRow(device),
    operatorRow(device, isWet(group)),
  ];
}

const TAKES_OPERATORS = ['ALREADY_DEPART', 'ALREADY_ARRIVE', 'WAITING_CONFIRM_APPROACH', 'RENTING'];

/** In a wet lease (湿租), the merchant also provides operators. They can be added until the device stops working. */
export const canAddOperator = (
  group: FulfillmentRecord,
  { status = '' }: ServiceDevice,
  orderType?: string,
) => isWet(group) && orderType !== 'customer' && TAKES_OPERATORS.includes(status);

/** Shown while the confirmation is in review. Until then, nothing else can be done with the device. */
export const PAPER_IN_REVIEW = '纸质确认单已上传，请等待调度审核';

export const isPaperInReview = (device: ServiceDevice): boolean =>
  (device.status === 'WAITING_CONFIRM_APPROACH' && device.auditingPaperEnterConfirm === 1) ||
  (device.status === 'WAITING_CONFIRM_EXIT' && device.auditingPaperExitConfirm === 1);
