import { api } from '@/api/api';
import { isPersonal } from '../party/partyCodes';
import { lookUp } from '@/kit/screen/lookUp';

/** What contracts name of an enterprise's bank account. All else that they need is on the first page of its form. */
const ACCOUNT = [
  'invoiceBankCityName',
  'invoiceBankAccount',
  'invoiceBankName',
  'invoiceHeadBankName',
  'invoiceBankNum',
] as const;

/** Leads to the contract that an order lacks, or first to what the customer lacks for one. */
export async function makeCustomerContract(customerId?: string, subjectId?: string): Promise<void> {
  const customer = await lookUp(() => api.customer.detailsNew({ id: customerId }));
  if (!customer) return;
  const { nature, enterpriseId, canCreateContract } = customer;
  if (canCreateContract === false) {
    $toast('请完善客户信息');
    const lacksAccount = !isPersonal(nature) && ACCOUNT.some(field => !customer[field]);
    return $navigate('NewCustomer', {
      id: customerId,
      type: nature,
      enterpriseId,
      source: 'order',
      initialTab: lacksAccount ? '收款信息' : undefined,
    });
  }
  $navigate('CustomerContractForm', { type: 'customerContract', nature, customerId, subjectId });
}
