const unconfirmed = {
  PRE_BILL: { name: '预出账', color: 'brown' },
  BILLED: { name: '已出账', color: 'brown' },
  APPROVING: { name: '审批中', color: 'red' },
  APPROVE_REJECT: { name: '审批不通过', color: 'red' },
};

const confirmed = {
  CONFIRMED: { name: '待支付', color: 'brown' },
  PAY_IN_THE: { name: '待支付', color: 'brown' },
  PAY_SUCCESS: { name: '已支付', color: 'green' },
  PAY_PART_SUCCESS: { name: '部分支付', color: 'green' },
  SETTLE_ABLE: { name: '可结算', color: 'brown' },
  SETTLE_IN_THE: { name: '结算中', color: 'brown' },
  SETTLE_COMPLETED: { name: '结算完成', color: 'green' },
  SETTLE_FAILED: { name: '结算失败', color: 'red' },
};

/** Status of a bill → its tag. */
export const statusColors: Record<string, { name: string; color: string } | undefined> = {
  ...unconfirmed,
  ...confirmed,
};

/** Bills that have been confirmed. */
export const statusFinishedArray = Object.keys(confirmed);
