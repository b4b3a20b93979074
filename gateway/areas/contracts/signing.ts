import { area } from '../../Area';
import { where } from '../../lists';
import { refuse, requireFields } from '../../refuse';
import { type CustomerRecord, customerRecord } from '../customers/customerRecord';
import { readableCustomer } from '../customers/customerRights';
import { merchantRecord } from '../merchants/merchantRecord';
import { customerSigner } from './customerSigner';
import { subjectOf, subjects } from './subjects';

/** The status of a contract before an order is made: PASS, not approved yet, or empty if there is none. */
const contractCheck = ([contract]: { status: string }[]): string => {
  if (!contract) return '';
  // An unsigned contract is signed together with the order.
  return ['HAVE_SIGN', 'WAIT_SIGN'].includes(contract.status) ? 'PASS' : 'UNREVIEWED_REVIEWED_FAIL';
};

/** Whether the customer's identity is known. A joint venture needs no bank account: payments bypass us. */
export const maySignWithStore = (customer: CustomerRecord): boolean =>
  [
    customer.contractSignerName,
    customer.contractSignerIdNumber,
    ...(customer.nature === 'ENTERPRISE'
      ? [customer.enterpriseName, customer.unifiedSocialCreditCode, customer.legalPerson]
      : []),
  ].every(Boolean);

/** Our companies that can sign with a customer, and the checks before an order is made. */
export const signing = area({
  title: '签约',
  handlers: {
    'common.getSubjectList': (_call, { subjectStatus }) => where(subjects, { subjectStatus }),

    'business.getSignSubjectList': (call, { customerId }) => {
      const { id } = readableCustomer(call, customerId);
      return where(call.model.customerContracts.all, { customerId: id }).map(({ subjectId }, index) => {
        const { name: subjectName, taxpayerQualificationType } = subjectOf(subjectId);
        const signer = customerSigner(call.model, id, subjectId);
        const isDefault = index === 0;
        return { subjectId, subjectName, taxpayerQualificationType, ...signer, isDefault, hasSign: !!signer };
      });
    },
    'business.getSinger': (call, query) => {
      requireFields(query, { customerId: '客户', subjectId: '平台主体' });
      return customerSigner(call.model, readableCustomer(call, query.customerId).id, query.subjectId);
    },

    'order.customerOrderCheckContract': (call, { customerId, subjectId }) =>
      contractCheck(where(call.model.customerContracts.all, { customerId, subjectId })),
    'order.tenantOrderCheckContract': ({ model }, query) =>
      contractCheck(
        where(model.tenantContracts.all, { merchantId: query.tenantId, subjectId: query.subjectId }),
      ),

    'contract.tenantIfSign': ({ model }, { tenantId: merchantId }) => ({
      ifSign: where(model.tenantContracts.all, { merchantId, status: 'HAVE_SIGN' }).length > 0,
    }),
    'contract.createTenantContractValid': (call, { tenantId }) => {
      const { canCreateContract } = merchantRecord(call, call.model.merchants.get(tenantId));
      if (!canCreateContract) refuse('请完善商户信息');
    },

    'leagueOrder.createOrderPreCheck': (call, { businessId }) => {
      const { customerId } = call.model.opportunities.get(businessId);
      const customer = customerRecord(call, readableCustomer(call, customerId));
      return {
        infoIsPerfect: maySignWithStore(customer),
        addressIsPerfect: !!customer.addr.address,
        customerNature: customer.nature,
      };
    },
  },
});
