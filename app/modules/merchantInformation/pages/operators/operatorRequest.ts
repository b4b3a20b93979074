import { pick } from 'es-toolkit';
import type { Operator, OperatorForm, OwnMerchant } from './Operator';

const shown = (merchant?: OwnMerchant) =>
  merchant && { ...merchant, label: merchant.tenantName, value: merchant.tenantId };

/** An operator as the form takes it over. */
export const filledOperator = ({ operatorTenantRelationList = [], ...operator }: Operator) => {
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

/** What is sent to save an operator. Each merchant goes under the name of its row. */
export function operatorRequest({ merchant, others = [], ...person }: OperatorValues) {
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
