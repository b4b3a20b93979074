import { api } from '@/api/api';
import { lookUp } from '../screen/lookUp';

/** Leads to the contract that an order lacks, or first to what the customer lacks for one. */
export async function makeCustomerContract(customerId?: string, subjectId?: string): Promise<void> {
  const customer = await lookUp(() => api.customer.detailsNew({ id: customerId }));
  if (!customer) return;
  const { nature, enterpriseId, canCreateContract } = customer;
  if (canCreateContract === false) {
    $toast('请完善客户信息');
    return $navigate('NewCustomer', { id: customerId, type: nature, enterpriseId, source: 'order' });
  }
  $navigate('CustomerContractForm', { type: 'customerContract', nature, customerId, subjectId });
}
