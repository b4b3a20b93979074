import { where } from '../../lists';
import { date } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { markLost, markWon } from '../opportunities/workflow';
import { authenticate, isAuthenticated, partyOf } from '../parties/authentication';
import { moveToOrder, returnAllMachines } from '../site/machinesOfOrder';
import type { CustomerOrder, Order, OrderStatus, SignedPaper, SignMethod } from './Order';

/** The names of the model's orders and framework contracts, by kind of order. */
const KINDS = {
  customer: { orders: 'customerOrders', contracts: 'customerContracts' },
  tenant: { orders: 'tenantOrders', contracts: 'tenantContracts' },
  league: { orders: 'leagueOrders', contracts: 'leagueContracts' },
} as const;

export type OrderKind = keyof typeof KINDS;

const ordersOf = (model: Model, kind: OrderKind): Order[] => model[KINDS[kind].orders].all;

/** The order, if it has one of these statuses. Refuses the request otherwise, as the order has changed. */
export function orderWithStatus(model: Model, kind: OrderKind, id: string, ...states: OrderStatus[]): Order {
  const order: Order = model[KINDS[kind].orders].get(id);
  return states.includes(order.status) ? order : refuse('订单状态已变化，请刷新后重试');
}

/** In intermediary mode, the merchant's order and the customer's are a pair, and the merchant signs first. */
export const isIntermediary = ({ opportunities }: Model, { opportunityId }: Order): boolean =>
  opportunities.get(opportunityId).cooperationMode === 'INTERMEDIATE_MODE';

export function signProgressOf(model: Model, order: Order) {
  if (!isIntermediary(model, order)) return undefined;
  const { opportunityId } = order;
  const isSigned = ({ status }: Order) => status === 'COMPLETED_SIGN';
  if (!where(model.tenantOrders.all, { opportunityId }).every(isSigned)) return 'UNSIGN';
  // A person's order stays signed while the enterprise that takes it over hasn't signed yet.
  const ofCustomer = 'subletId' in order ? where(model.customerOrders.all, { opportunityId }) : [order];
  return ofCustomer.some(isSigned) ? 'SIGNED' : 'SIGNING';
}

/** Why the other party can't sign online. Undefined if they can. */
export const onlineObstacle = (model: Model, kind: OrderKind, order: Order): string | undefined =>
  isAuthenticated(model, partyOf(model, order))
    ? undefined
    : `${kind === 'tenant' ? '商户' : '客户'}未认证，请选择线下签约`;

export function startSigning(model: Model, kind: OrderKind, id: string, signMethod: SignMethod): void {
  const order = orderWithStatus(model, kind, id, 'WAIT_START_SIGN', 'WAIT_SIGN');
  if (kind === 'customer' && signProgressOf(model, order) === 'UNSIGN')
    refuse('居间模式，需出租方先完成签约');
  if (kind === 'tenant' && isIntermediary(model, order) && signMethod !== 'ONLINE_SIGN')
    refuse('出租方只能线上签约');
  const obstacle = signMethod === 'ONLINE_SIGN' && onlineObstacle(model, kind, order);
  if (obstacle) refuse(obstacle);
  Object.assign(order, { status: 'WAIT_SIGN', signMethod });
}

export function uploadPaper(model: Model, kind: OrderKind, id: string, paper: SignedPaper): void {
  const order = orderWithStatus(model, kind, id, 'WAIT_SIGN', 'APPROVE_NO_PASS');
  Object.assign(order, { status: 'APPROVE_IN', signMethod: 'OFFLINE_SIGN', paper });
}

/**
 * Moves the machines of a person's order to that of the enterprise. If the person hadn't signed theirs yet, it's
 * cancelled, and its payments move as well.
 */
function replaceOrder(model: Model, from: string, to: string): void {
  moveToOrder(model, from, to);
  const replaced = model.customerOrders.get(from);
  if (replaced.signDate || replaced.status === 'CANCEL') return;
  Object.assign(replaced, { status: 'CANCEL', cancelReason: '已转企业订单' });
  for (const code of where(model.paymentCodes.all, { recordId: from, isPaid: true })) code.recordId = to;
}

function completeSigning(model: Model, kind: OrderKind, order: Order, signContract: boolean): void {
  const { opportunityId, contractId, paper } = order;
  const signDate = paper?.signDate ?? date();
  Object.assign(order, { status: 'COMPLETED_SIGN', signDate });
  if (signContract && contractId) {
    const contract = model[KINDS[kind].contracts].get(contractId);
    if (contract.status !== 'HAVE_SIGN') {
      Object.assign(contract, {
        status: 'HAVE_SIGN',
        signDate: paper?.contractSignDate ?? signDate,
        ...(paper && { kind: 'PAPER_CONTRACT', attachments: paper.contracts ?? [] }),
      });
    }
  }
  if (kind !== 'tenant') markWon(model, opportunityId);

  const { replacedOrderId }: Partial<CustomerOrder> = order;
  if (replacedOrderId) replaceOrder(model, replacedOrderId, order.id);
}

/** The other party signs in its own app, which also verifies them. An unsigned framework contract is signed as well. */
export function signOnline(model: Model, kind: OrderKind, id: string): void {
  const order = orderWithStatus(model, kind, id, 'WAIT_SIGN');
  if (order.signMethod !== 'ONLINE_SIGN') refuse('该订单为线下签约');
  completeSigning(model, kind, order, true);
  authenticate(model, partyOf(model, order));
}

/** Approves or rejects an order that was signed on paper. */
export function decidePaper(model: Model, kind: OrderKind, id: string, isApproved: boolean): void {
  const order = orderWithStatus(model, kind, id, 'APPROVE_IN');
  if (isApproved) completeSigning(model, kind, order, !!order.paper?.signContract);
  else order.status = 'APPROVE_NO_PASS';
}

/** Cancels an order. With the customer's last order, the opportunity and unsigned merchants' orders end as well. */
export function cancelOrder(model: Model, kind: OrderKind, id: string, cancelReason: string): void {
  const order = orderWithStatus(model, kind, id, 'WAIT_START_SIGN', 'WAIT_SIGN');
  const { opportunityId } = order;
  const progress = signProgressOf(model, order);
  if (progress && kind === 'tenant') refuse('居间模式的出租方订单，不可取消');
  if (progress && progress !== 'UNSIGN') refuse('居间模式的订单，出租方已完成签约，不可取消');
  Object.assign(order, { status: 'CANCEL', cancelReason });
  // An enterprise shares the merchants with the person whose order it takes over.
  const isNeeded = where(model.customerOrders.all, { opportunityId }).some(
    ({ status }) => status !== 'CANCEL',
  );
  if (kind === 'tenant' || isNeeded) return;
  markLost(model, opportunityId, { content: cancelReason });
  for (const own of where(model.tenantOrders.all, { opportunityId })) {
    if (!own.signDate) Object.assign(own, { status: 'CANCEL', cancelReason });
  }
}

/** Ends the lease of a joint venture, and takes its machines off the site. */
export function endLease(model: Model, id: string): void {
  orderWithStatus(model, 'league', id, 'COMPLETED_SIGN').status = 'END';
  returnAllMachines(model, id);
}

export const allOrders = (model: Model) =>
  (Object.keys(KINDS) as OrderKind[]).flatMap(kind => ordersOf(model, kind).map(order => ({ kind, order })));

/** Applies to other records what the sample clues and orders have caused. */
export function applySampleEffects(model: Model): void {
  for (const clue of where(model.clues.all, { clueStatus: 'CONVERTED' })) {
    const { customerId } = clue;
    const open = where(model.opportunities.all, { customerId }).find(
      ({ statusCode }) => statusCode !== 'DEFEAT',
    );
    clue.opportunityId = open?.id;
  }
  for (const { kind, order } of allOrders(model)) {
    const { opportunityId, status, cancelReason = '', signMethod } = order;
    if (status === 'COMPLETED_SIGN' && signMethod === 'ONLINE_SIGN')
      authenticate(model, partyOf(model, order));
    if (status === 'CANCEL' && kind !== 'tenant') markLost(model, opportunityId, { content: cancelReason });
  }
}
