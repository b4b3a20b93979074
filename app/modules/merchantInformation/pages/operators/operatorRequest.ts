import { pick } from 'es-toolkit';
import type { Operator, OperatorForm, OwnMerchant } from './Operator';

const shown = (merchant?: OwnMerchant) =>
  merchant && { ...merchant, label: merchant.tenantName, value: merchant.tenantId };

/** The form's values for a stored machine operator. */
export const operatorValues = ({ operatorTenantRelationList = [], ...operator }: Operator) => {
  const [first, ...others] = operatorTenantRelationList;
  return {
    ...pick(operator, ['name', 'phone', 'idCardNumber']),
    merchant: shown(first),
    others: others.map(merchant => ({ merchant: shown(merchant) })),
  };
};

interface OperatorValues extends Partial<OperatorForm> {
  merchant?: OwnMerchant;
  others?: { merchant: OwnMerchant }[];
}

/** Builds the request from the form's values. `enterpriseName` names the merchant's form row, not an enterprise. */
export function operatorRequest({ merchant, others = [], ...person }: OperatorValues): Partial<OperatorForm> {
  const merchants = [merchant, ...others.map(row => row.merchant)];
  return {
    ...person,
    tenantList: (merchants as OwnMerchant[]).map(({ tenantId, tenantName }, index) => ({
      enterpriseName: index ? `enterprise${index}` : 'enterpriseOj',
      tenantId,
      tenantName,
    })),
  };
}
