import { area } from '../../Area';
import { paginate, search, where } from '../../lists';
import { contractCodeOf } from '../contracts/workflow';
import { visibleCustomers } from '../customers/customers';
import { readableCustomer } from '../customers/customerRights';
import { isAuthenticated } from '../parties/authentication';
import { lessorOf } from './orderRecord';
import { customerParty, merchantParty, ownParty, partiesOf, type Party } from './parties';

const contractChoice = (
  side: 'CUSTOMER' | 'TENANT',
  id: string,
  status: string,
  lessor: Party,
  lessee: Party,
) => ({
  contractId: id,
  contractCode: contractCodeOf(side, id),
  contractName: `${lessor.Name}框架合同`,
  status,
  contractIsSign: status === 'HAVE_SIGN',
  ...partiesOf(lessor, lessee),
});

/** The framework contracts that an order can be made under, and their parties. */
export const orderContracts = area({
  title: '订单的框架合同',
  handlers: {
    'contract.customerContractSelect': (call, { id: customerId }) => {
      const customer = customerParty(call, readableCustomer(call, customerId).id);
      return where(call.model.customerContracts.all, { customerId }).map(({ id, status, subjectId }) =>
        contractChoice('CUSTOMER', id, status, ownParty(subjectId), customer),
      );
    },
    'leagueOrder.leagueContractSelect': (call, { customerId }) => {
      const customer = customerParty(call, readableCustomer(call, customerId).id);
      return where(call.model.leagueContracts.all, { customerId }).map(({ id, status, merchantId }) =>
        contractChoice('CUSTOMER', id, status, merchantParty(call, merchantId), customer),
      );
    },

    'contract.tenantContractSelect': (call, { tenantId: merchantId }) =>
      where(call.model.tenantContracts.all, { merchantId }).map(({ id, status, subjectId }) => {
        return contractChoice('TENANT', id, status, merchantParty(call, merchantId), ownParty(subjectId));
      }),

    // In intermediary mode there is no framework contract. The merchant and the customer are the parties.
    'contract.findLessorAndLessee': (call, { businessId }) => {
      const { customerId, customerContacts, customerContactsPhone } =
        call.model.opportunities.get(businessId);
      const lessor = lessorOf(call, businessId);
      const contacts = {
        partyAContacts: lessor.SignerName,
        partyAPhone: lessor.SignerPhone,
        partyBContacts: customerContacts,
        partyBPhone: customerContactsPhone,
      };
      return [{ ...partiesOf(lessor, customerParty(call, customerId)), ...contacts }];
    },

    'contract.checkCustomerContractSign': ({ model }, query) => {
      const { customerId, subjectId } = query;
      return where(model.customerContracts.all, { customerId, subjectId, status: 'HAVE_SIGN' })[0];
    },

    'customer.customerTransferSelectList': (call, { condition, ...query }) => {
      const enterprises = where(visibleCustomers(call), { nature: 'ENTERPRISE' });
      return paginate(search(enterprises, condition, ['name', 'code', 'contractSignerName']), query);
    },

    'customer.checkCustomerAuth': ({ model }, { customerId }) =>
      isAuthenticated(model, model.customers.get(customerId)),
    'merchant.checkTenantAuth': ({ model }, { tenantId }) =>
      isAuthenticated(model, model.merchants.get(tenantId)),
  },
});
