const ORANGE = { color: '#F28130', bg: '#FAEEE6' };
const RED = { color: '#F25130', bg: '#FAE9E6' };
const GREEN = { color: '#00D99A', bg: '#E6FAF3' };

const unconfirmed = {
  PRE_BILL: { ...ORANGE, value: '预出账' },
  BILLED: { ...ORANGE, value: '已出账' },
  APPROVING: { ...RED, value: '审批中' },
  APPROVE_REJECT: { ...RED, value: '审批不通过' },
};

const confirmed = {
  CONFIRMED: { ...ORANGE, value: '待支付' },
  PAY_IN_THE: { ...ORANGE, value: '待支付' },
  PAY_SUCCESS: { ...GREEN, value: '已支付' },
  PAY_PART_SUCCESS: { ...GREEN, value: '部分支付' },
  SETTLE_ABLE: { ...ORANGE, value: '可结算' },
  SETTLE_IN_THE: { ...ORANGE, value: '结算中' },
  SETTLE_COMPLETED: { ...GREEN, value: '结算完成' },
  SETTLE_FAILED: { ...RED, value: '结算失败' },
};

/** Status of a bill → its tag: text colour, background and text. */
export const statusColors: Record<string, { color: string; bg: string; value: string } | undefined> = {
  ...unconfirmed,
  ...confirmed,
};

/** Bills that have been confirmed. */
export const statusFinishedArray = Object.keys(confirmed);
