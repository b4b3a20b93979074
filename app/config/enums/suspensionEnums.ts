import { codeTable, enumTable } from './enumTable';

/** The status of a customer's suspension. It is approved first, then signed. */
export const CUSTOMER_APPLY_SUSPENSION_STATUS = enumTable({
  WAIT_CHECK: { label: '待提交审核', color: 'brown' },
  CHECKING: { label: '审核中', color: 'sapphire' },
  WAIT_SIGN: { label: '待签署', color: 'brown' },
  SIGNED: { label: '已签署', color: 'green' },
  REJECT: { label: '已驳回', color: 'blush_o' },
  CANCEL: { label: '已取消', color: 'gray' },
});

/** The status of the merchant's suspension that belongs to a customer's. */
export const TENANT_APPLY_SUSPENSION_STATUS = enumTable({
  PENDING: { label: '待处理', color: 'brown' },
  WAIT_CONFIRM: { label: '待商户确认', color: 'brown' },
  CONFIRMED: { label: '已确认', color: 'green' },
  REJECT: { label: '已拒绝', color: 'blush_o' },
  CANCEL: { label: '已取消', color: 'gray' },
});

export const SUSPENSION_TYPE = enumTable({
  SPRING_FESTIVAL: '春节报停',
  REPAIR: '维修报停',
  FORCE: '不可抗力报停',
  SELF_REASON: '客户原因报停',
});

export type SuspensionType = keyof typeof SUSPENSION_TYPE;

export const SUSPENSION_APPROVAL_STATUS = enumTable({
  WAIT_APPROVAL: '审批中',
  APPROVED: '审批通过',
  APPROVAL_FAILED: '审批不通过',
});

/** The status of a device within its suspension. */
export const SUSPENSION_DEVICE_STATUS = enumTable({
  UPCOMING: '即将开始',
  PENDING: '待处理',
  SUSPENSION: '报停中',
  END: '已结束',
});

/**
 * Why the form is opened: to edit a pending suspension, to create one, or to apply again after a rejection or
 * cancellation.
 * @public
 */
export const ACTION_TYPE = codeTable(['EDIT', 'CREATE', 'RECREATE']);

export type ActionType = keyof typeof ACTION_TYPE;

export const TAKE_HANDLE = enumTable({ NO: '不收取', YES: '收取' });

export const REASON_TYPE = enumTable({ SAFETY: '项目安全事故', INSPECTION: '停工检查', OTHER: '其他' });

export const REPAIR_REASON = enumTable({
  SELF_FAULT: '设备自身故障',
  ARTIFICIAL_DAMAGE: '人为损坏',
  ACCIDENT: '事故设备',
});

/** The last day of each lunar year. These dates aren't computed, so further years have to be added here. */
export const SPRING_FESTIVAL_EVE_DATES = [
  '2023-01-21',
  '2024-02-09',
  '2025-01-28',
  '2026-02-16',
  '2027-02-05',
  '2028-01-25',
  '2029-02-12',
  '2030-02-02',
  '2031-01-22',
];
