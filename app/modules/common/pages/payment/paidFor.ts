/** A row that says what is paid for. `key` is the name of its parameter in the customer's mini program. */
export interface PaidForRow {
  key: string;
  label: string;
  value?: string;
}

interface PaidOrder {
  code?: string;
  basic?: { partyAName?: string; partyBName?: string } | null;
  orderCustomerInfoVo?: { contractSignerName?: string } | null;
}

interface PaidBill {
  billCode?: string;
  partyName?: string;
  signCompanyName?: string;
  signUserName?: string;
  signName?: string;
  billStartDate?: string;
  billEndDate?: string;
  confirmTime?: string;
}

export const paidOrderRows = (order?: PaidOrder): PaidForRow[] | undefined =>
  order && [
    { key: 'partyBName', label: '承租方主体', value: order.basic?.partyBName },
    { key: 'contractSignerName', label: '合同签署人', value: order.orderCustomerInfoVo?.contractSignerName },
    { key: 'partyAName', label: '出租方主体', value: order.basic?.partyAName },
    { key: 'code', label: '订单编号', value: order.code },
  ];

const cycle = ({ billStartDate, billEndDate }: PaidBill) =>
  billStartDate && billEndDate && `${billStartDate} 至 ${billEndDate}`;

/** `partyName` is the lessee on a customer's bill, but the lessor on a merchant's bill. */
export function billRows(bill: PaidBill | undefined, isCustomer: boolean): PaidForRow[] | undefined {
  if (!bill) return undefined;
  const { partyName, signCompanyName } = bill;
  const [lessee, lessor] = isCustomer ? [partyName, signCompanyName] : [signCompanyName, partyName];
  return [
    { key: 'partyBName', label: '承租方', value: lessee },
    { key: 'partyAName', label: '出租方', value: lessor },
    { key: 'code', label: '账单编号', value: bill.billCode },
    {
      key: 'contractSignerName',
      label: '承租方签约人',
      value: isCustomer ? bill.signUserName : bill.signName,
    },
    { key: 'billCycle', label: '账单周期', value: cycle(bill) },
    { key: 'confirmTime', label: '确认时间', value: bill.confirmTime },
  ];
}
