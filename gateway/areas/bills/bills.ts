import type { Area, Call } from '../../Area';
import { customerOf } from '../customers/customerRecord';
import { readableCustomer } from '../customers/customerRights';
import { OPERATOR } from '../orders/OPERATOR';
import { newCode } from '../payments/payments';

function billOf(call: Call, id: string) {
  const bill = call.model.customerBills.get(id);
  readableCustomer(call, bill.customerId);
  return bill;
}

/** What customers owe. */
export const bills: Area = {
  title: '账单',
  handlers: {
    'billing.billingCustomerDetail': (call, { billId }: { billId: string }) => {
      const { customerId, ...bill } = billOf(call, billId);
      const { name, contractSignerName } = customerOf(call, customerId);
      return {
        ...bill,
        billCode: `ZD${bill.id}`,
        partyName: name,
        signCompanyName: OPERATOR,
        signUserName: contractSignerName,
      };
    },

    'billing.billCodePay': (call, form: { billId: string; payAmount: number }) =>
      newCode(call, billOf(call, form.billId), form.payAmount),
  },
};
