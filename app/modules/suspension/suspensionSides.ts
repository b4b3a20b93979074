import { api } from '@/api/api';
import type { ListCall } from '@/api/Calls';
import {
  CUSTOMER_APPLY_SUSPENSION_STATUS,
  TENANT_APPLY_SUSPENSION_STATUS,
} from '@/config/enums/suspensionEnums';
import type { ListSearch } from '@/kit/filters/QueryFilter';
import { PARTIES, type SideName } from '@/modules/component/party/PARTIES';
import { Authority } from '@/stores/Authority';
import type { CustomerSuspension, Suspension, TenantSuspension } from './Suspension';

const codes = Authority.applySuspension;

/** Everything in which the suspensions of customers and of merchants differ. */
export interface SuspensionSide<Own extends Suspension> {
  name: SideName;
  lookCode: string;
  list: ListCall<Own>;
  search: ListSearch;
  /** The query field that filters the list by status, and its values. */
  statusKey: string;
  states: typeof CUSTOMER_APPLY_SUSPENSION_STATUS | typeof TENANT_APPLY_SUSPENSION_STATUS;
  details: 'CustomerApplySuspensionDetail' | 'TenantApplySuspensionDetail';
  /** The status in which both parties have agreed. */
  agreed: string;
  /** The title of the reason for a refusal. */
  refusal: string;
  /** The customer or merchant with their BD, and the suspension's status. */
  headOf: (suspension: Own) => Record<'party' | 'partyCode' | 'status' | 'statusText' | 'bd', string>;
}

export const customerSuspensionSide: SuspensionSide<CustomerSuspension> = {
  name: 'customer',
  lookCode: codes.customer.tab,
  list: api.suspension.customerPage,
  search: { key: 'condition', placeholder: '搜索客户名称、编码' },
  statusKey: 'statusCustomer',
  states: CUSTOMER_APPLY_SUSPENSION_STATUS,
  details: 'CustomerApplySuspensionDetail',
  agreed: 'SIGNED',
  refusal: '驳回原因',
  headOf: own => ({
    party: own.customerName,
    partyCode: own.customerCode,
    status: own.statusCustomer,
    statusText: own.statusCustomerDesc,
    bd: own.salesBdName,
  }),
};

export const tenantSuspensionSide: SuspensionSide<TenantSuspension> = {
  name: 'tenant',
  lookCode: codes.tenant.tab,
  list: api.suspension.tenantPage,
  search: { key: 'tenantCondition', placeholder: '搜索商户名称、编码' },
  statusKey: 'status',
  states: TENANT_APPLY_SUSPENSION_STATUS,
  details: 'TenantApplySuspensionDetail',
  agreed: 'CONFIRMED',
  refusal: '拒绝原因',
  headOf: own => ({
    party: own.tenantName,
    partyCode: own.tenantCode,
    // In the list of suspensions that are related to a customer's one, these fields have other names.
    status: own.status ?? own.statusTenant,
    statusText: own.statusDesc ?? own.statusTenantDesc,
    bd: own.merchantsBdName,
  }),
};

export const partyLabelOf = ({ name }: { name: SideName }) => PARTIES[name].word;
