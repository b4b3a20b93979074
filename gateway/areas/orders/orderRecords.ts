import type { OrderContacts } from '@/modules/order/editor/orderRequest';
import { where } from '../../lists';
import { time } from '../../model/clock';
import { personName } from '../../model/names';
import { Records } from '../../model/Records';
import type { Authorizer } from '../customers/Authorizer';
import type { Customer } from '../customers/Customer';
import type { CustomerContract } from '../contracts/CustomerContract';
import type { TenantContract } from '../contracts/TenantContract';
import { samplePicture } from '../files/samplePicture';
import { awaitsOrder, isJointVenture, type Opportunity } from '../opportunities/Opportunity';
import type { SubletOrder } from '../opportunities/SubletOrder';
import { leagueContractFor } from './LeagueContract';
import type { CustomerOrder, Order, OrderStatus, SignedPaper, SignMethod, TenantOrder } from './Order';
import { sampleOrders } from './orderSamples';

/** A new order for an opportunity. */
export const orderOf = (
  { id: opportunityId, customerId, salesBdId }: Opportunity,
  contractId?: string,
): Omit<Order, 'id'> => ({
  opportunityId,
  customerId,
  salesBdId,
  contractId,
  status: 'WAIT_START_SIGN',
  contacts: {},
  authorizers: [],
  createTime: time(),
});

const lessor = { partyAContacts: personName(310), partyAPhone: '13917310310' };

const lessee = ({ customerContacts, customerContactsPhone }: Opportunity): OrderContacts => ({
  partyBContacts: customerContacts,
  partyBPhone: customerContactsPhone,
});

/** The customer's contact on the site. Its field names depend on whether the customer is a person. */
const siteContact = (
  { customerContacts: name, customerContactsPhone: phone }: Opportunity,
  { profile }: Customer,
): OrderContacts =>
  profile.nature === 'PERSONAL'
    ? { customerContactName: name, customerContactPhone: phone }
    : { partyBContactName: name, partyBContactPhone: phone };

/** A signed paper order that waits for approval, together with its framework contract. */
const paperOf = (signDate: string): SignedPaper => ({
  orderContractsType: 'STANDARD_ORDER_CONTRACTS',
  orderAttachmentList: samplePicture('租赁订单'),
  signDate,
  contracts: samplePicture('租赁合同'),
  contractSignDate: signDate,
  signContract: true,
});

const sampleOrder = (
  opportunity: Opportunity,
  { status, signMethod }: { status: OrderStatus; signMethod?: SignMethod },
  contractId?: string,
): Omit<Order, 'id'> => ({
  ...orderOf(opportunity, contractId),
  status,
  signMethod,
  contacts: lessor,
  createTime: opportunity.updateTime,
  signDate: status === 'COMPLETED_SIGN' ? opportunity.updateTime.slice(0, 10) : undefined,
  paper: status.startsWith('APPROVE') ? paperOf(opportunity.updateTime.slice(0, 10)) : undefined,
  cancelReason: status === 'CANCEL' ? '工程延期，暂不需要设备' : undefined,
});

/** A sample order of a customer, with the people who act for the customer on the site. */
const sampleCustomerOrder = (
  { opportunity, sample }: ReturnType<typeof sampleOrders>[number],
  contractId: string | undefined,
  authorizers: Authorizer[],
): Omit<Order, 'id'> => ({
  ...sampleOrder(opportunity, sample, contractId),
  // In intermediary mode, the order also names the customer's contact.
  contacts: { ...lessor, ...(opportunity.cooperationMode === 'INTERMEDIATE_MODE' && lessee(opportunity)) },
  authorizers: authorizers.filter(({ customerId }) => customerId === opportunity.customerId),
});

export const customerOrderRecords = (
  opportunities: Opportunity[],
  contracts: CustomerContract[],
  authorizers: Authorizer[],
) =>
  new Records<CustomerOrder>(
    350001,
    sampleOrders(opportunities)
      .filter(({ opportunity }) => !isJointVenture(opportunity))
      .map(order => {
        const { customerId } = order.opportunity;
        return sampleCustomerOrder(order, where(contracts, { customerId })[0]?.id, authorizers);
      }),
  );

export const tenantOrderRecords = (
  opportunities: Opportunity[],
  sublets: SubletOrder[],
  contracts: TenantContract[],
  customers: Records<Customer>,
) =>
  new Records<TenantOrder>(
    385001,
    sampleOrders(opportunities).flatMap(({ opportunity, sample: { merchant } }) =>
      sublets
        .filter(({ opportunityId }) => merchant && opportunityId === opportunity.id)
        .map(({ id: subletId, merchantId }) => ({
          ...sampleOrder(opportunity, merchant!, contracts.find(own => own.merchantId === merchantId)?.id),
          contacts: {
            ...lessor,
            ...lessee(opportunity),
            ...siteContact(opportunity, customers.get(opportunity.customerId)),
          },
          subletId,
          merchantId,
        })),
    ),
  );

/** A joint venture's order exists as soon as its opportunity is approved, and is completed later. */
export const leagueOrderRecords = (
  opportunities: Opportunity[],
  contracts: Parameters<typeof leagueContractFor>[0],
  authorizers: Authorizer[],
) =>
  new Records<Order>(370001, [
    ...opportunities
      .filter(awaitsOrder)
      .map(opportunity => orderOf(opportunity, leagueContractFor(contracts, opportunity).id)),
    ...sampleOrders(opportunities)
      .filter(({ opportunity }) => isJointVenture(opportunity))
      .map(sample => {
        const contract = leagueContractFor(contracts, sample.opportunity);
        const order = sampleCustomerOrder(sample, contract.id, authorizers);
        const { signDate } = order;
        if (signDate) Object.assign(contract, { status: 'HAVE_SIGN', signDate });
        return order;
      }),
  ]);
