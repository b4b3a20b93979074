import dayjs from 'dayjs';
import { omit } from 'es-toolkit';
import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { contractCodeOf } from '../contracts/workflow';
import { customerOf } from '../customers/customerRecord';
import { samplePicture } from '../files/samplePicture';
import { dictText } from '../referenceData/dictionaries';
import { opportunityRecord, subletRecord } from '../opportunities/opportunityRecord';
import type { Opportunity } from '../opportunities/Opportunity';
import { tentativeRents } from '../opportunities/rents';
import { paidFor } from '../payments/payments';
import { salesRegionsOf } from '../people/salesRegions';
import { findUser } from '../people/users';
import type { CustomerOrder, Order, TenantOrder } from './Order';
import { customerParty, merchantParty, ownParty, partiesOf, type Party } from './parties';
import { isIntermediary, signProgressOf } from './workflow';

export const orderCode = (id: string | undefined) => id && `DD${id}`;

const CONTRACT_TYPES: Record<string, string | undefined> = {
  STANDARD_ORDER_CONTRACTS: '标准订单合同',
  ZERO_RENTAL_ORDER_CONTRACTS: '零租合同',
  THIRD_PARTY_ORDER_CONTRACTS: '他方合同',
};

/** The amount to pay before machines may enter. Payments that are due on the day of entry don't count. */
function prepaymentOf({ settlementInvoiceTerms: terms, devices, costs }: Opportunity): number {
  const due = {
    FULL_PREPAY: tentativeRents(devices, costs),
    TURN_UP_BEFORE_PAY: terms.contractSigningPay,
    REPAY_ON_TIME: terms.prePayment,
  }[terms.settlementPaymentType ?? ''];
  return Number(due ?? 0);
}

/** The part of the prepayment that hasn't been paid yet. */
export function prepaymentDue(model: Model, { id, opportunityId }: Order): number {
  const due = prepaymentOf(model.opportunities.get(opportunityId)) - paidFor(model, id);
  return Math.max(0, Math.round(due * 100) / 100);
}

interface Sides {
  /** The terms of the opportunity, or of the part that a merchant supplies. */
  terms: ReturnType<typeof opportunityRecord>;
  lessor: Party;
  lessee: Party;
  contractStatus?: string;
}

/** The fields that all orders have in common. */
function commonFields(call: Call, order: Order, { terms, lessor, lessee, contractStatus }: Sides) {
  const { model } = call;
  const { id, opportunityId, customerId, contractId, status, paper, contacts, authorizers } = order;
  const customer = customerOf(call, customerId);
  const { nature, contractSignerName, contractSignerPhone } = customer;
  const signProgress = signProgressOf(model, order);
  const payAmount = paidFor(model, id);
  return {
    ...terms,
    ...order,
    businessId: opportunityId,
    code: orderCode(id),
    statusCode: undefined,
    statusLabel: dictText('ORDER_SIGNING', status),
    orderType: 'ORDINARY',
    signProgress,
    contractStatus,
    contractCode: contractId && contractCodeOf('subletId' in order ? 'TENANT' : 'CUSTOMER', contractId),
    basic: { ...partiesOf(lessor, lessee), ...contacts, authorizers },
    construction: terms,
    customerName: customer.name,
    customerNature: nature,
    customerSignerName: contractSignerName,
    customerSignerPhone: contractSignerPhone,
    orderCustomerInfoVo: { nature, contractSignerName },
    // Available once the lessor has signed.
    eorderAttachmentList: signProgress === 'SIGNING' ? samplePicture('出租方已签署的订单') : undefined,
    orderAttachmentList: paper?.orderAttachmentList ?? (order.signDate ? samplePicture('租赁订单') : []),
    contractAttachmentList: paper?.contracts ?? [],
    // After a paper was rejected, the form shows its date again, so that the user can correct it.
    signDate: order.signDate ?? paper?.signDate,
    contractSignDate: paper?.contractSignDate,
    orderContractsTypeDesc: CONTRACT_TYPES[paper?.orderContractsType ?? 'STANDARD_ORDER_CONTRACTS'],
    payInfoVo: payAmount ? { payAmount } : undefined,
    rentingNum: where(model.serviceDevices.all, { orderId: id, status: 'RENTING' }).length,
  };
}

/** Fields that orders have in lists only. The details of an order have them in `basic` and `construction`. */
const LIST_FIELDS = [
  'customerName',
  'customerNature',
  'customerOrderId',
  'provinceName',
  'cityName',
  'districtName',
  'projectAddr',
  'entryDate',
  'deliveryMethodDesc',
  'constructionContentTypeDescList',
] as const;

export const orderDetails = <Row extends object>(row: Row): Omit<Row, (typeof LIST_FIELDS)[number]> =>
  omit(row as Row & Record<(typeof LIST_FIELDS)[number], unknown>, LIST_FIELDS);

/** The merchant who supplies the machines, or the first one of several. */
export const lessorOf = (call: Call, opportunityId: string): Party =>
  merchantParty(call, where(call.model.subletOrders.all, { opportunityId })[0]!.merchantId);

/** The enterprise's order that replaces a person's order. */
export const successorOf = ({ customerOrders }: Model, { id: replacedOrderId }: Order) =>
  where(customerOrders.all, { replacedOrderId }).find(({ status }) => status !== 'CANCEL');

/** The BD of the order, who may differ from that of the opportunity. */
const bdOf = ({ salesBdId }: Order) => ({
  salesBdName: findUser({ id: salesBdId }).realName,
  regionName: salesRegionsOf(salesBdId).store?.name,
});

const ENTRY = { WAIT: 'APPROVING', REFUSED: 'APPROVE_REJECT', PASSED: undefined };

export function customerOrderRecord(call: Call, order: CustomerOrder) {
  const { model } = call;
  const { opportunityId, customerId, contractId, replacedOrderId, entryApproval } = order;
  const terms = opportunityRecord(call, model.opportunities.get(opportunityId));
  const successor = successorOf(model, order);
  const isReplaced = successor?.status === 'COMPLETED_SIGN';
  const relation = replacedOrderId ?? successor?.id;
  return {
    ...commonFields(call, order, {
      terms,
      lessor: isIntermediary(model, order) ? lessorOf(call, opportunityId) : ownParty(terms.subjectId),
      lessee: customerParty(call, customerId),
      contractStatus: contractId && model.customerContracts.get(contractId).status,
    }),
    ...bdOf(order),
    orderType: replacedOrderId ? 'TRANSFER_ENTERPRISE' : 'ORDINARY',
    relationCustomerOrderId: relation,
    relationCustomerOrderCode: orderCode(relation),
    transferEnterpriseOrderStatus: successor && (isReplaced ? 'TRANSFERED' : 'TRANSFER_WAIT_SIGN'),
    transferEnterpriseOrderTagDesc: successor && (isReplaced ? '已转企业订单' : '转企业订单中'),
    canOperate: !successor && order.status !== 'CANCEL',
    enterApproveStatus: entryApproval && ENTRY[entryApproval.status],
  };
}

/** The ids of the freight there and back. A merchant isn't paid for it if the customer fetches the machines. */
const FREIGHT = ['3', '5'];
const withoutFreight = <Cost extends { costId?: string; undertakeObjectCode?: string }>(cost: Cost): Cost =>
  FREIGHT.includes(cost.costId ?? '') && cost.undertakeObjectCode === 'PARTY_B'
    ? { ...cost, money: 0 }
    : cost;

/** The customer of a merchant's order in intermediary mode. An enterprise may have taken over the customer's order. */
function customerIdOf({ customerOrders }: Model, { opportunityId, customerId }: Order): string {
  const successor = where(customerOrders.all, { opportunityId }).find(
    ({ replacedOrderId, status }) => replacedOrderId && status !== 'CANCEL',
  );
  return successor?.customerId ?? customerId;
}

export function tenantOrderRecord(call: Call, order: TenantOrder) {
  const { model } = call;
  const { subletId, merchantId, contractId } = order;
  const terms = subletRecord(call, model.subletOrders.get(subletId));
  const costs = terms.deliveryMethod === 'LESSEE' ? terms.costs.map(withoutFreight) : terms.costs;
  const merchant = merchantParty(call, merchantId);
  return {
    ...commonFields(call, order, {
      terms: { ...terms, costs },
      lessor: merchant,
      lessee: isIntermediary(model, order)
        ? customerParty(call, customerIdOf(model, order))
        : ownParty(terms.subjectId),
      contractStatus: contractId && model.tenantContracts.get(contractId).status,
    }),
    tenantName: terms.tenantName,
    merchantsBdId: terms.merchantsBdId,
    merchantsBdName: terms.merchantsBdName,
    // The nature of the customer who gets the machines.
    property: terms.customerNature,
    businessSubId: subletId,
    partyASignerName: merchant.SignerName,
    partyASignerPhone: merchant.SignerPhone,
  };
}

/** The last day of the lease, when the last machine has stayed as long as was agreed. */
const lastDayOf = (devices: DeviceDemand[]) =>
  devices
    .map(({ entryDate, leasingDays }) =>
      dayjs(entryDate).add(Number(leasingDays), 'day').format('YYYY-MM-DD'),
    )
    .sort()
    .at(-1);

const LEAGUE_ENTRY = { WAIT: 'APPROVAL', REFUSED: 'REJECTED', PASSED: undefined };

export function leagueOrderRecord(call: Call, order: Order) {
  const { model } = call;
  const { id, customerId, opportunityId, contractId, entryApproval } = order;
  const terms = opportunityRecord(call, model.opportunities.get(opportunityId));
  const lessor = lessorOf(call, opportunityId);
  const lessee = customerParty(call, customerId);
  const contractStatus = contractId && model.leagueContracts.get(contractId).status;
  const due = prepaymentDue(model, order);
  const hasPaid = paidFor(model, id) > 0;
  const common = commonFields(call, order, { terms, lessor, lessee, contractStatus });
  const contractName = contractId && `${lessor.Name}框架合同`;
  return {
    ...common,
    ...bdOf(order),
    basic: { ...common.basic, contractCode: common.contractCode, contractName },
    haveSign: !!order.signDate,
    expDate: lastDayOf(terms.devices),
    entryApproveStatus: entryApproval && LEAGUE_ENTRY[entryApproval.status],
    prePayAmount: due,
    prepayStatus: hasPaid ? (due ? 'NOT_FULL_AMOUNT' : 'FULL_AMOUNT') : undefined,
    prepayStatusDesc: due ? '部分预付' : '已足额预付',
    participants: [
      { participantType: 'LESSOR', partyName: lessor.Name },
      {
        participantType: 'TENANTRY',
        partyName: lessee.Name,
        associatedPersons: [{ associatedType: 'TENANT_SIGNATORY_CONTRACT', personName: lessee.SignerName }],
      },
    ],
    devicesRequirements: terms.devices.map(({ deviceName, num }) => ({
      customerSellItemName: deviceName,
      num,
    })),
  };
}
