import { compact } from 'es-toolkit';
import { api } from '@/api/api';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { isPersonal } from '../party/partyCodes';

/**
 * The details of an enterprise's bank account that a contract needs. Everything else that it needs is on the first page
 * of the form.
 */
const ACCOUNT = [
  'invoiceBankCityName',
  'invoiceBankAccount',
  'invoiceBankName',
  'invoiceHeadBankName',
  'invoiceBankNum',
] as const;

/**
 * Opens the form for the contract that an order lacks. If the customer's data is incomplete, their form opens first.
 */
export async function makeCustomerContract(customerId?: string, subjectId?: string): Promise<void> {
  const customer = await loadForNextStep(() => api.customer.detailsNew({ id: customerId }));
  if (!customer) return;
  const { nature, enterpriseId, canCreateContract } = customer;
  if (canCreateContract === false) {
    const lacksAccount = !isPersonal(nature) && ACCOUNT.some(field => !customer[field]);
    // The form doesn't mark these as required, because they are only needed for a contract.
    const missing = compact([!customer.contractSignerIdNumber && '身份证号码', lacksAccount && '收款信息']);
    $toast(compact(['请完善客户信息', missing.join('、')]).join('：'));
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
