import { USER_NATURE_TYPE } from '@/config/enums/contractReview';
import type { SignedFiles } from '@/modules/contract/pages/signing/submissions';
import type { OutsideAction } from '../../Area';
import { where } from '../../lists';
import { date, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { Order } from '../orders/Order';
import type { Contract, ContractRecords } from './Contract';
import type { ContractReview } from './ContractReview';
import type { CustomerContract } from './CustomerContract';
import { requireRegistered } from './requireRegistered';
import { requireSubject } from './subjects';
import type { TenantContract } from './TenantContract';

type Side = ContractReview['side'];

/** Whom the operator makes the contract with. */
type Whose = Pick<CustomerContract, 'customerId'> | Pick<TenantContract, 'merchantId'>;

/** What their record says of them. */
interface Party {
  enterpriseId?: string;
  authType?: string;
}

const contractsOf = ({ customerContracts, tenantContracts }: Model, side: Side): ContractRecords<Contract> =>
  side === 'CUSTOMER' ? customerContracts : tenantContracts;

export const contractCodeOf = (side: Side, id: string) => `${side === 'CUSTOMER' ? 'KHHT' : 'SHHT'}${id}`;

/** The contract of that id, while it is still under way. */
function openContract(model: Model, side: Side, id: string) {
  const contract = contractsOf(model, side).get(id);
  const { status } = contract;
  if (status === 'HAVE_SIGN') refuse('合同已签约，不能再操作');
  if (status === 'CANCELLED') refuse('合同已取消');
  return contract;
}

/** Refuses to touch a contract that is signed, cancelled or being looked through. */
function requireChangeable(model: Model, side: Side, id: string): void {
  if (openContract(model, side, id).status === 'WAIT_APPROVE') refuse('合同正在审核中');
}

const waitingReviews = ({ contractReviews }: Model, side: Side, contractId: string) =>
  where(contractReviews.all, { side, contractId, status: 'WAIT_APPROVE' });

function submit(model: Model, side: Side, contractId: string, auditType: ContractReview['auditType']): void {
  contractsOf(model, side).change(contractId, { status: 'WAIT_APPROVE', failureCause: undefined });
  model.contractReviews.add({ side, contractId, auditType, status: 'WAIT_APPROVE', createTime: time() });
}

/** A contract was written or changed. Who proves themselves by a letter is checked first. */
function afterWriting(model: Model, side: Side, id: string, { authType }: Party): void {
  if (authType === 'AUTHORIZATION_LETTER') submit(model, side, id, 'CREATE_AUDIT');
  else contractsOf(model, side).change(id, { status: 'WAIT_SIGN', failureCause: undefined });
}

/** Orders without a contract, or whose contract was cancelled, go on under the new one with their company. */
function takeOverOrders(model: Model, side: Side, whose: Whose, id: string, subjectId: string): void {
  const orders: Order[] =
    'customerId' in whose ? where(model.customerOrders.all, whose) : where(model.tenantOrders.all, whose);
  for (const order of orders) {
    const former = order.contractId && contractsOf(model, side).get(order.contractId);
    const isOpen = !former || former.status === 'CANCELLED';
    if (isOpen && model.opportunities.get(order.opportunityId).subjectId === subjectId) order.contractId = id;
  }
}

/** Makes a contract with one of the operator's companies. Each has one with a party at the most. */
export function write(model: Model, side: Side, whose: Whose, subjectId: string, party: Party): string {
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
  afterWriting(model, side, id, party);
  return id;
}

/** Puts another of the operator's companies into a contract. */
export function rewrite(model: Model, side: Side, id: string, subjectId: string, party: Party): void {
  requireChangeable(model, side, id);
  requireSubject(subjectId);
  requireRegistered(model, party.enterpriseId);
  contractsOf(model, side).change(id, { subjectId });
  afterWriting(model, side, id, party);
}

export const signedFiles = ({ contracts = [], contractAttachmentList = contracts }: SignedFiles) =>
  contractAttachmentList;

/** Somebody looks through what was signed on paper. */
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

const signerOf = (
  { customers, merchants, signers }: Model,
  { customerId, merchantId }: Partial<CustomerContract & TenantContract>,
) => signers.get((customerId ? customers.get(customerId) : merchants.get(merchantId)).signerId);

/** The other party signs in its own app. */
export const signsOnline = (side: Side): OutsideAction => ({
  label: `${USER_NATURE_TYPE[side].label}线上签署合同`,
  choices: model =>
    where(contractsOf(model, side).all, { status: 'WAIT_SIGN' }).map(contract => ({
      value: contract.id,
      label: `${contractCodeOf(side, contract.id)} ${signerOf(model, contract).name}`,
    })),
  run: (model, id) => sign(model, side, id),
});

export function cancelContract(model: Model, side: Side, id: string): void {
  openContract(model, side, id);
  contractsOf(model, side).cancel(id);
  for (const review of waitingReviews(model, side, id)) model.contractReviews.remove(review.id);
}

/** Each review is decided once; the contract moves on. */
export function decideReview(model: Model, reviewId: string, rejectReason?: string): void {
  const { side, contractId, auditType, status } = model.contractReviews.get(reviewId);
  if (status !== 'WAIT_APPROVE') refuse('该信息已审核');
  model.contractReviews.change(reviewId, { status: rejectReason ? 'REJECTED' : 'APPROVED' });
  const next: Partial<Contract> = rejectReason
    ? { status: 'APPROVE_FAIL', failureCause: rejectReason }
    : { status: auditType === 'UPLOAD_AUDIT' ? 'HAVE_SIGN' : 'WAIT_SIGN' };
  contractsOf(model, side).change(contractId, next);
}
