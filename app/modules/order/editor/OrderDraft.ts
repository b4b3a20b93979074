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
  /** The contract and the id of the enterprise. */
  contractId?: string;
  customerId?: string;
  /** The id of the person's order. */
  sourceCustomerOrderId?: string;
}

/** What a new order is based on, or which order is changed. */
export interface OrderCreateParams {
  id?: string;
  orderType?: string;
  /** The id of the opportunity, or of the part that a merchant supplies. */
  businessId?: string;
  customerId?: string;
  tenantId?: string;
  /** The record with that id, or the order that is changed. */
  businessDetail?: object;
  contractId?: string;
  signMethod?: SignMethod | null;
  transferEnterpriseOrderData?: TransferOfOrder;
}

/** The framework contract that an order belongs to, with the data of its parties. */
export interface FrameworkContract extends Omit<OrderParties, 'authorizers'> {
  contractId?: string;
  contractName?: string;
  contractCode?: string;
  status?: string;
  contractStatus?: string;
  contractIsSign?: boolean;
}

/** The agreed terms, which come from the opportunity or from the order. */
interface AgreedTerms extends Partial<OrderDetail> {
  siteContactName?: string;
  siteContactPhone?: string;
  deliveryMethod?: string;
}

export interface OrderDraft {
  side: OrderKind;
  terms: AgreedTerms;
  /** Missing if there is no framework contract for the order. */
  contract?: FrameworkContract;
  /** The parties and contacts of the stored order. */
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

/** The enterprise that takes over an order in intermediary mode. The contract still has the data of the person. */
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

/** Finds a contract by its id. If there are several with the same id, the last one counts. */
const findContract = (contracts: readonly FrameworkContract[] | undefined, id?: string) =>
  toList(contracts).findLast(({ contractId }) => contractId === id);

/** Loads what the form for a customer's or merchant's order shows. */
export async function loadDraft(side: SideName, params: OrderCreateParams): Promise<OrderDraft> {
  const { id, businessId, businessDetail, contractId, transferEnterpriseOrderData: transfer } = params;
  const terms: AgreedTerms = businessDetail ?? (businessId ? await TERMS[side]({ id: businessId }) : {});
  // Without a customer or merchant there are no contracts to load, and no contacts to prefill.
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
 * Loads what the form for a joint venture's order shows. The server creates the order when the opportunity is approved.
 * Until the order is completed, it needs one of the available contracts: its own if possible, otherwise the first. From
 * then on it keeps its own.
 */
export async function loadLeagueDraft(
  { id, customerId }: OrderCreateParams,
  isCompleted: boolean,
): Promise<OrderDraft> {
  const [offered, order] = await Promise.all([
    api.leagueOrder.leagueContractSelect({ customerId }),
    id ? ORDER_SIDES.league.load(id) : undefined,
  ]);
  // If the server doesn't say whether a contract is signed, it isn't.
  const contracts = toList(offered).map(contract => ({ contractIsSign: false, ...contract }));
  const own = order?.contractId
    ? { ...order.basic, ...pick(order, ['contractId', 'contractStatus']) }
    : undefined;
  const [first] = contracts;
  const contract =
    (own && findContract(contracts, own.contractId)) ?? (isCompleted ? (own ?? first) : (first ?? own));
  // An existing order has the data of its parties, so it needs no contract yet.
  if (!contract && !order) throw new Error('该客户还没有框架合同，请先创建合同');
  return { side: 'league', terms: order ?? {}, contract, saved: order?.basic ?? undefined };
}

/** Whether the contract isn't signed yet, and has to be signed together with the order. */
export const isContractOpen = ({
  status,
  contractStatus,
  contractIsSign,
}: FrameworkContract = {}): boolean =>
  contractIsSign === undefined ? (status ?? contractStatus) !== 'HAVE_SIGN' : !contractIsSign;
