import { api } from '@/api/api';
import { makeCustomerContract } from '@/modules/component/order/makeCustomerContract';
import { pickSignMethod } from '@/modules/component/order/pickSignMethod';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { refetchDetails } from '@/kit/screen/recordChanges';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import type { OrderDetail } from '../OrderDetail';
import { isIntermediary } from '../orderState';

declare module '@/api/Calls' {
  interface Calls {
    'contract.checkCustomerContractSign': (query: {
      customerId: string;
      subjectId: string;
    }) => { id: string } | undefined;
  }
}

/** Says that the enterprise needs a contract with our company first, and offers to create it. */
async function offerContract(customerId: string, { subjectId, subjectName }: OrderDetail): Promise<void> {
  const text = `客户要求与【${subjectName || '-'}】合作，请先为客户创建对应主体的合同，并完成审批。`;
  if (await ask({ title: '无法创建订单', text, confirm: '创建客户合同' }))
    await makeCustomerContract(customerId, subjectId);
}

type Signed = { id?: string } | undefined;

/** In intermediary mode the customer signs with the merchant, and needs no contract with us. */
const contractOf = async (customerId: string, order: OrderDetail): Promise<Signed> =>
  isIntermediary(order)
    ? {}
    : api.contract.checkCustomerContractSign({ customerId, subjectId: order.subjectId });

async function makeOrder(enterpriseId: string, order: OrderDetail): Promise<void> {
  const { id, businessId, customerId, tenantId, contractId } = order;
  const found = await loadForNextStep(async () => ({ contract: await contractOf(enterpriseId, order) }));
  if (!found) return;
  const { contract } = found;
  if (!contract) return offerContract(enterpriseId, order);

  const open = { onlineSignCheck: true, offlineSignCheck: true };
  const signMethod = await pickSignMethod({ orderType: 'customer', data: open });
  if (!signMethod) return refetchDetails();
  $navigate('OrderCreate', {
    id,
    businessId,
    customerId,
    tenantId,
    contractId,
    signMethod,
    orderType: 'customer',
    businessDetail: order,
    transferEnterpriseOrderData: {
      need: true,
      contractId: contract.id,
      customerId: enterpriseId,
      sourceCustomerOrderId: id,
    },
  });
}

/** Lets the user choose an enterprise, and opens the form for the order with which it replaces a person's order. */
export const transferToEnterprise = (order: OrderDetail) =>
  $navigate('SelectListPage', {
    type: {
      ...SELECT_TYPE.pagedCustomer,
      API: api.customer.customerTransferSelectList,
      searchPlaceholder: '搜索企业客户名称、编码或签署人',
      PageName: '选择企业客户',
      param: { nature: 'ENTERPRISE', sourceCustomerOrderId: order.id },
    },
    selectListener: ({ value }: { value?: unknown }) => makeOrder(String(value), order),
  });
