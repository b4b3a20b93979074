import { codeTable, enumTable } from './enumTable';

/** Where a customer's suspension stands: it is approved first, then signed. */
export const CUSTOMER_APPLY_SUSPENSION_STATUS = enumTable({
  WAIT_CHECK: { label: '待提交审核', color: 'brown' },
  CHECKING: { label: '审核中', color: 'sapphire' },
  WAIT_SIGN: { label: '待签署', color: 'brown' },
  SIGNED: { label: '已签署', color: 'green' },
  REJECT: { label: '已驳回', color: 'blush_o' },
  CANCEL: { label: '已取消', color: 'gray' },
});

/** Where the matching one of a merchant stands. */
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

/** Where a device stands within its suspension. */
export const SUSPENSION_DEVICE_STATUS = enumTable({
  UPCOMING: '即将开始',
  PENDING: '待处理',
  SUSPENSION: '报停中',
  END: '已结束',
});

/**
 * What a form is opened for: to change what is open, for a new one, or for one that was refused or cancelled.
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

/** The last days of the lunar years. They are announced, not computed. */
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
