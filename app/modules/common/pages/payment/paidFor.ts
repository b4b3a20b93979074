/** A line that tells what is paid for. Its key is the name by which the customer's mini program takes it. */
export interface PaidForRow {
  key: string;
  label: string;
  value?: string;
}

export interface PaidOrder {
  code?: string;
  basic?: { partyAName?: string; partyBName?: string };
  orderCustomerInfoVo?: { contractSignerName?: string };
}

export interface PaidBill {
  billCode?: string;
  partyName?: string;
  signCompanyName?: string;
  signUserName?: string;
  signName?: string;
  billStartDate?: string;
  billEndDate?: string;
  confirmTime?: string;
}

export const orderRows = ({ code, basic, orderCustomerInfoVo }: PaidOrder): PaidForRow[] => [
  { key: 'partyBName', label: '承租方主体', value: basic?.partyBName },
  { key: 'contractSignerName', label: '合同签署人', value: orderCustomerInfoVo?.contractSignerName },
  { key: 'partyAName', label: '出租方主体', value: basic?.partyAName },
  { key: 'code', label: '订单编号', value: code },
];

/** The party of a customer's bill rents, that of a merchant's bill lets. */
export function billRows(bill: PaidBill, isCustomer: boolean): PaidForRow[] {
  const { partyName, signCompanyName, billStartDate, billEndDate } = bill;
  return [
    { key: 'partyBName', label: '承租方', value: isCustomer ? partyName : signCompanyName },
    { key: 'partyAName', label: '出租方', value: isCustomer ? signCompanyName : partyName },
    { key: 'code', label: '账单编号', value: bill.billCode },
    {
      key: 'contractSignerName',
      label: '承租方签约人',
      value: isCustomer ? bill.signUserName : bill.signName,
    },
    {
      key: 'billCycle',
      label: '账单周期',
      value: billStartDate && billEndDate && `${billStartDate} 至 ${billEndDate}`,
    },
    { key: 'confirmTime', label: '确认时间', value: bill.confirmTime },
  ];
}
