import { mapValues } from 'es-toolkit';
import { enumTable } from './enumTable';

/** @public */
export { FOOD_BED_TYPE as MachineTeamFoodBedType } from './leaseEnums';

/** Short names of the kinds of invoice. INVOICE_TYPE has the full names. @public */
export const InvoiceType = enumTable({
  NO_INVOICING: '不开票',
  ORDINARY_INVOICE: '普票',
  SPECIAL_INVOICE: '专票',
});

/** The progress of an opportunity. The key ClientDefat is misspelt, but screens use it like this. */
const STATUS = enumTable({
  FollowingUp: { value: 'FOLLOWING_UP', label: '跟进中', color: 'blue' },
  WaitSchedule: { value: 'WAIT_SCHEDULE', label: '等待调度', color: 'orange' },
  InSchedule: { value: 'IN_SCHEDULING', label: '调度中', color: 'blue' },
  ScheduleComplete: { value: 'SCHEDULED_COMPLETE', label: '调度完成', color: 'green' },
  EstimateWaitApproval: { value: 'ESTIMATE_WAIT_APPROVAL', label: '测算待审批', color: 'orange' },
  WaitApproval: { value: 'WAIT_APPROVAL', label: '审批中', color: 'blue' },
  Approved: { value: 'APPROVED', label: '审批通过', color: 'green' },
  ApprovalFailed: { value: 'APPROVAL_FAILED', label: '审批不通过', color: 'red' },
  Defeat: { value: 'DEFEAT', label: '战败', color: 'red' },
  WaitSignContract: { value: 'WAIT_SIGN_CONTRACT', label: '待签约', color: 'orange' },
  SignedContract: { value: 'SIGNED_CONTRACT', label: '已签约', color: 'green' },
  ClientDefat: { value: 'CLIENT_DEFEAT', label: '客端战败', color: 'red' },
});

type Key = keyof typeof STATUS;

/** Key → code. @public */
export const BusinessStatus = mapValues(STATUS, ({ value }) => value);

/** Code → colour of the status tag. */
export const BusinessStatusColor: Record<string, string | undefined> = Object.fromEntries(
  Object.values(STATUS).map(({ value, color }) => [value, color]),
);

const optionsOf = (keys: Key[]) => keys.map(key => ({ value: STATUS[key].value, label: STATUS[key].label }));

/** The statuses that an opportunity can have on the customer's side, and on the merchants' side. */
export const businessStatusOptions = {
  customer: optionsOf((Object.keys(STATUS) as Key[]).filter(key => key !== 'ClientDefat')),
  sublet: optionsOf([
    'InSchedule',
    'ScheduleComplete',
    'EstimateWaitApproval',
    'WaitApproval',
    'Approved',
    'ApprovalFailed',
    'Defeat',
    'ClientDefat',
    'WaitSignContract',
    'SignedContract',
  ]),
};

/** Why an opportunity was lost. */
const REASON = enumTable({
  IntendLessThan: { value: 'INTEND_LESS_THAN', label: '合作意愿不足' },
  PriceNotAgreed: { value: 'PRICE_NOT_AGREED', label: '价格未谈拢' },
  NoLeaseDevice: { value: 'NO_LEASE_DEVICE', label: '无可租设备' },
  DiscontinueOperation: { value: 'DISCONTINUE_OPERATION', label: '停止经营' },
  RobbedOfSingle: { value: 'ROBBED_OF_SINGLE', label: '被抢单' },
  DeviceCannotTransfers: { value: 'DEVICE_CANNOT_TRANSFERS', label: '设备无法调拨' },
  Other: { value: 'OTHER', label: '其他' },
});

/** @public */
export const DefeatCode = mapValues(REASON, ({ value }) => value);
/** @public */
export const Defeat = Object.values(REASON);
