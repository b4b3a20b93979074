import { mapValues } from 'es-toolkit';
import { api } from '@/api/api';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import type { TenantContractDetail } from '../details/merchantContract';
import type { ContractFormSide } from './ContractFormSide';
import { contractValues, merchantSide, partyFields, paymentFields } from './merchantSide';

declare module '@/api/Calls' {
  interface Calls {
    'contract.customerContractDetail': (query: {
      id: string;
    }) => TenantContractDetail & { customerName?: string };
  }
}

const detailsOf = (id: unknown) => api.customer.details({ id: id as string });

/** Lease contracts in the older form: laid out like those with merchants, with a customer as party B. */
export const leaseSide: ContractFormSide = {
  ...merchantSide,
  name: '租赁合同',
  // `partyA` has no field in this form, but is sent.
  subject: 'partyA',
  pages: nature => [
    {
      title: '主体信息',
      fields: partyFields(nature, {
        title: '签约主体',
        valueType: 'record',
        from: SELECT_TYPE.customer,
        required: true,
        sets: (customer: { contacts?: string; phone?: string } | null) => ({
          partyBContacts: customer?.contacts,
          partyBPhone: customer?.phone,
        }),
      }),
    },
    { title: '收款信息', fields: mapValues(paymentFields(nature), field => ({ ...field, required: false })) },
  ],
  loadParty: async id => {
    const customer = id && (await detailsOf(id));
    // The user still has to choose the customer.
    if (!customer) return {};
    const { name, contacts, phone } = customer;
    return { partyB: { value: id, label: name }, partyBContacts: contacts, partyBPhone: phone };
  },
  loadContract: async id => {
    const contract = await api.contract.customerContractDetail({ id });
    return { ...contractValues(contract), partyA: { value: contract.partyAId } };
  },
  missingData: undefined,
  request: ({ partyA, partyB }) => ({
    partyAId: (partyA as { value?: string } | undefined)?.value ?? '',
    partyBId: partyB as string,
  }),
  add: api.contract.customerContractAdd,
  update: api.contract.customerContractUpdate,
  loadEnterpriseId: async ({ partyBId }) => (await detailsOf(partyBId))?.enterpriseId,
  list: api.contract.customerContractListNew,
};
