import { USER_NATURE_TYPE } from '@/config/enums/contractReview';
import type { SignedFiles } from '@/modules/contract/pages/signing/submissions';
import type { OutsideAction } from '../../Area';
import { where } from '../../lists';
import { date, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { Order } from '../orders/Order';
import { authenticate, partyOf } from '../parties/authentication';
import type { Contract, ContractRecords } from './Contract';
import type { ContractReview } from './ContractReview';
import type { CustomerContract } from './CustomerContract';
import { requireRegistered } from './requireRegistered';
import { requireSubject } from './subjects';
import type { TenantContract } from './TenantContract';

type Side = ContractReview['side'];

/** The customer or merchant that the contract is with. */
type ContractOwner = Pick<CustomerContract, 'customerId'> | Pick<TenantContract, 'merchantId'>;

/** The details of a customer or merchant that matter for a contract. */
interface Party {
  enterpriseId?: string;
  authType?: string;
}

const contractsOf = ({ customerContracts, tenantContracts }: Model, side: Side): ContractRecords<Contract> =>
  side === 'CUSTOMER' ? customerContracts : tenantContracts;

export const contractCodeOf = (side: Side, id: string) => `${side === 'CUSTOMER' ? 'KHHT' : 'SHHT'}${id}`;

/** The contract, unless it's already signed or cancelled. */
function openContract(model: Model, side: Side, id: string) {
  const contract = contractsOf(model, side).get(id);
  const { status } = contract;
  if (status === 'HAVE_SIGN') refuse('合同已签约，不能再操作');
  if (status === 'CANCELLED') refuse('合同已取消');
  return contract;
}

/** Refuses to change a contract that is signed, cancelled or under review. */
function requireChangeable(model: Model, side: Side, id: string): void {
  if (openContract(model, side, id).status === 'WAIT_APPROVE') refuse('合同正在审核中');
}

function submit(model: Model, side: Side, contractId: string, auditType: ContractReview['auditType']): void {
  contractsOf(model, side).change(contractId, { status: 'WAIT_APPROVE', failureCause: undefined });
  model.contractReviews.add({ side, contractId, auditType, status: 'WAIT_APPROVE', createTime: time() });
}

/** The next step after a contract was created or changed. A letter of authorization has to be reviewed first. */
function submitOrOfferSigning(model: Model, side: Side, id: string, { authType }: Party): void {
  if (authType === 'AUTHORIZATION_LETTER') submit(model, side, id, 'CREATE_AUDIT');
  else contractsOf(model, side).change(id, { status: 'WAIT_SIGN', failureCause: undefined });
}

/** Moves orders whose contract is missing or cancelled to a new one with the same company. */
function takeOverOrders(model: Model, side: Side, owner: ContractOwner, id: string, subjectId: string): void {
  const orders: Order[] =
    'customerId' in owner ? where(model.customerOrders.all, owner) : where(model.tenantOrders.all, owner);
  for (const order of orders) {
    const former = order.contractId && contractsOf(model, side).get(order.contractId);
    const isOpen = !former || former.status === 'CANCELLED';
    if (isOpen && model.opportunities.get(order.opportunityId).subjectId === subjectId) order.contractId = id;
  }
}

/** Creates a contract. A party can have only one contract with each of our companies. */
export function createContract(
  model: Model,
  side: Side,
  whose: ContractOwner,
  subjectId: string,
  party: Party,
): string {
  const contracts = contractsOf(model, side);
  requireSubject(subjectId);
  if (where(contracts.all, { ...whose, subjectId }).length) {
    refuse(`该${USER_NATURE_TYPE[side].label}与该签约主体已有框架合同`);
  }
  requireRegistered(model, party.enterpriseId);
  const { id } = contracts.add({
    ...whose,
    subjectId,
    kind: 'ELECTRONIC_CONTRACT',
    cooperationMode: 'SUBLET_MODE',
    status: 'WAIT_SIGN',
    createTime: time(),
  });
  takeOverOrders(model, side, whose, id, subjectId);
  submitOrOfferSigning(model, side, id, party);
  return id;
}

/** Replaces our company in a contract. */
export function changeSubject(model: Model, side: Side, id: string, subjectId: string, party: Party): void {
  requireChangeable(model, side, id);
  requireSubject(subjectId);
  requireRegistered(model, party.enterpriseId);
  contractsOf(model, side).change(id, { subjectId });
  submitOrOfferSigning(model, side, id, party);
}

export const signedFiles = ({ contracts = [], contractAttachmentList = contracts }: SignedFiles) =>
  contractAttachmentList;

/** Stores the signed paper of a contract, which then has to be reviewed. */
export function uploadSigned(model: Model, side: Side, form: SignedFiles): void {
  const { id, signDate = date() } = form;
  requireChangeable(model, side, id);
  contractsOf(model, side).change(id, { kind: 'PAPER_CONTRACT', signDate, attachments: signedFiles(form) });
  submit(model, side, id, 'UPLOAD_AUDIT');
}

export function sign(model: Model, side: Side, id: string, day?: string): void {
  const { signDate = date() } = openContract(model, side, id);
  contractsOf(model, side).change(id, { status: 'HAVE_SIGN', signDate: day ?? signDate });
}

/** The other party signs in its own app, which also verifies them. */
export const onlineSigningAction = (side: Side): OutsideAction => ({
  label: `${USER_NATURE_TYPE[side].label}线上签署合同`,
  choices: model =>
    where(contractsOf(model, side).all, { status: 'WAIT_SIGN' }).map(contract => ({
      value: contract.id,
      label: `${contractCodeOf(side, contract.id)} ${model.signers.get(partyOf(model, contract).signerId).name}`,
    })),
  run: (model, id) => {
    sign(model, side, id);
    authenticate(model, partyOf(model, contractsOf(model, side).get(id)));
  },
});

export function cancelContract(model: Model, side: Side, id: string): void {
  openContract(model, side, id);
  contractsOf(model, side).cancel(id);
}

/** The pending reviews, without those of contracts that were cancelled, or signed along with an order. */
export const openReviews = (model: Model): ContractReview[] =>
  where(model.contractReviews.all, { status: 'WAIT_APPROVE' }).filter(
    ({ side, contractId }) => contractsOf(model, side).get(contractId).status === 'WAIT_APPROVE',
  );

/** Approves or rejects a contract in a review, and updates its status. */
export function decideReview(model: Model, reviewId: string, rejectReason?: string): void {
  const review = model.contractReviews.get(reviewId);
  if (!openReviews(model).includes(review)) refuse('该信息已审核');
  const { side, contractId, auditType } = review;
  model.contractReviews.change(reviewId, { status: rejectReason ? 'REJECTED' : 'APPROVED' });
  const next: Partial<Contract> = rejectReason
    ? { status: 'APPROVE_FAIL', failureCause: rejectReason }
    : { status: auditType === 'UPLOAD_AUDIT' ? 'HAVE_SIGN' : 'WAIT_SIGN' };
  contractsOf(model, side).change(contractId, next);
}
