import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import type { SignMethod } from '@/modules/component/order/signMethods';
import type { SideName } from '@/modules/component/party/PARTIES';
import { formatAddress } from '@/services/formats';
import type { OrderParties, OrderDetail } from '../OrderDetail';
import { ORDER_SIDES, type OrderKind } from '../orderSides';
import { isIntermediary } from '../orderState';

declare module '@/api/Calls' {
  interface Calls {
    'contract.tenantContractSelect': (query: { tenantId: string }) => FrameworkContract[];
    'contract.customerContractSelect': (query: { id: string }) => FrameworkContract[];
    'contract.findLessorAndLessee': (query: { businessId: string }) => FrameworkContract[];
    'leagueOrder.leagueContractSelect': (query: { customerId: string }) => FrameworkContract[];
  }
}

/** An order that an enterprise takes over from a person. */
interface TransferOfOrder {
  need?: boolean;
  /** Of the enterprise. */
  contractId?: string;
  customerId?: string;
  /** The person's order. */
  sourceCustomerOrderId?: string;
}

/** What an order is made of, or which one is changed. */
export interface OrderCreateParams {
  id?: string;
  orderType?: string;
  /** The opportunity, or the part of it that a merchant supplies. */
  businessId?: string;
  customerId?: string;
  tenantId?: string;
  /** That record, or the order that is changed. */
  businessDetail?: object;
  contractId?: string;
  signMethod?: SignMethod | null;
  transferEnterpriseOrderData?: TransferOfOrder;
}

/** The framework contract that an order is made under, with the parties as it names them. */
export interface FrameworkContract extends Omit<OrderParties, 'authorizers'> {
  contractId?: string;
  contractName?: string;
  contractCode?: string;
  status?: string;
  contractStatus?: string;
  contractIsSign?: boolean;
}

/** What was agreed, as opportunities and orders have it. */
interface AgreedTerms extends Partial<OrderDetail> {
  siteContactName?: string;
  siteContactPhone?: string;
  deliveryMethod?: string;
}

export interface OrderDraft {
  side: OrderKind;
  terms: AgreedTerms;
  /** Nothing where there is none to make the order under. */
  contract?: FrameworkContract;
  /** What the order says so far. */
  saved?: OrderParties;
}

const TERMS = { customer: api.business.detail, tenant: api.business.subletDetail };

function loadContracts(side: SideName, isPair: boolean, params: OrderCreateParams) {
  const { businessId, customerId, tenantId, transferEnterpriseOrderData: transfer } = params;
  if (side === 'tenant') return api.contract.tenantContractSelect({ tenantId });
  return isPair
    ? api.contract.findLessorAndLessee({ businessId })
    : api.contract.customerContractSelect({ id: transfer?.customerId ?? customerId });
}

/** The enterprise that takes over an intermediary's order. The contract names the person whom it replaces. */
async function loadLessee({ need, customerId }: TransferOfOrder = {}): Promise<Partial<FrameworkContract>> {
  if (!need || !customerId) return {};
  const enterprise = await api.customer.detailsNew({ id: customerId });
  return {
    partyBName: enterprise.enterpriseName,
    partyBNature: enterprise.nature,
    partyBUnifiedSocialCreditCode: enterprise.unifiedSocialCreditCode ?? undefined,
    partyBLegalPerson: enterprise.legalPerson,
    partyBAddress: formatAddress(enterprise.addr, enterprise.addr?.address) ?? undefined,
  };
}

/** Of several contracts with the same parties the last one counts. */
const findContract = (contracts: readonly FrameworkContract[] | undefined, id?: string) =>
  toList(contracts).findLast(({ contractId }) => contractId === id);

/** Brings together what the editor of a customer's or a merchant's order shows. */
export async function loadDraft(side: SideName, params: OrderCreateParams): Promise<OrderDraft> {
  const { id, businessId, businessDetail, contractId, transferEnterpriseOrderData: transfer } = params;
  const terms: AgreedTerms = businessDetail ?? (businessId ? await TERMS[side]({ id: businessId }) : {});
  // Without a customer or merchant there are no contracts to ask for, and nobody to begin with as a contact.
  if (!id && !transfer?.customerId && !params.customerId && !params.tenantId)
    return { side, terms, saved: {} };
  const isPair = isIntermediary(terms as OrderDetail);
  const [contracts, order, successor] = await Promise.all([
    loadContracts(side, isPair, params),
    id ? ORDER_SIDES[side].load(id) : undefined,
    isPair ? loadLessee(transfer) : undefined,
  ]);
  const contract = isPair
    ? {
        ...toList(contracts).at(-1),
        ...successor,
        contractId: transfer?.need ? transfer.contractId : contractId,
      }
    : findContract(contracts, transfer?.need ? transfer.contractId : contractId);
  return { side, terms, contract, saved: order?.basic ?? undefined };
}

/**
 * The same for the order of a joint venture, which is there as soon as its opportunity is approved. Until it is completed it
 * goes under its own contract among those on offer, or else the first; from then on it stays under its own.
 */
export async function loadLeagueDraft(
  { id, customerId }: OrderCreateParams,
  isCompleted: boolean,
): Promise<OrderDraft> {
  const [offered, order] = await Promise.all([
    api.leagueOrder.leagueContractSelect({ customerId }),
    id ? ORDER_SIDES.league.load(id) : undefined,
  ]);
  // Where the server doesn't say that the customer has signed one, it isn't signed.
  const contracts = toList(offered).map(contract => ({ contractIsSign: false, ...contract }));
  const own = order?.contractId
    ? { ...order.basic, ...pick(order, ['contractId', 'contractStatus']) }
    : undefined;
  const [first] = contracts;
  const contract =
    (own && findContract(contracts, own.contractId)) ?? (isCompleted ? (own ?? first) : (first ?? own));
  // An order names its parties itself; its contract may still be to come.
  if (!contract && !order) throw new Error('该客户还没有框架合同，请先创建合同');
  return { side: 'league', terms: order ?? {}, contract, saved: order?.basic ?? undefined };
}

/** Contract and order have to be signed together. */
export const isContractOpen = ({
  status,
  contractStatus,
  contractIsSign,
}: FrameworkContract = {}): boolean =>
  contractIsSign === undefined ? (status ?? contractStatus) !== 'HAVE_SIGN' : !contractIsSign;
