import { USER_NATURE_TYPE } from '@/config/enums/contractReview';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { OutsideAction } from '../../Area';
import { where } from '../../lists';
import { date, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { Contract } from './Contract';
import type { ContractReview } from './ContractReview';
import type { CustomerContract } from './CustomerContract';
import { requireRegistered } from './requireRegistered';
import { requireSubject } from './subjects';
import type { TenantContract } from './TenantContract';

type Side = ContractReview['side'];

/** The customer or the merchant. */
interface Party {
  enterpriseId?: string;
  authType?: string;
}

export const contractsOf = ({ customerContracts, tenantContracts }: Model, side: Side) =>
  side === 'CUSTOMER' ? customerContracts : tenantContracts;

export const codeOf = (side: Side, id: string) => `${side === 'CUSTOMER' ? 'KHHT' : 'SHHT'}${id}`;

const partyOf = ({ customers, merchants }: Model, contract: CustomerContract | TenantContract) =>
  'customerId' in contract ? customers.get(contract.customerId) : merchants.get(contract.merchantId);

/** The contract of that id, while it is still under way. */
function openContract(model: Model, side: Side, id: string) {
  const contract = contractsOf(model, side).get(id);
  const { status } = contract;
  if (status === 'HAVE_SIGN') refuse('合同已签约，不能再操作');
  if (status === 'CANCELLED') refuse('合同已取消');
  return contract;
}

/** Refuses to touch a contract that is signed, cancelled or being looked through. */
export function requireChangeable(model: Model, side: Side, id: string): void {
  if (openContract(model, side, id).status === 'WAIT_APPROVE') refuse('合同正在审核中');
}

const waitingReviews = ({ contractReviews }: Model, side: Side, contractId: string) =>
  where(contractReviews.all, { side, contractId, status: 'WAIT_APPROVE' });

function submit(model: Model, side: Side, contractId: string, auditType: ContractReview['auditType']): void {
  contractsOf(model, side).change(contractId, { status: 'WAIT_APPROVE', failureCause: undefined });
  model.contractReviews.add({ side, contractId, auditType, status: 'WAIT_APPROVE', createTime: time() });
}

/** Refuses a contract with a company of the operator's that makes none, or with an enterprise not as registered. */
export function requireParties(model: Model, subjectId: string, { enterpriseId }: Party): void {
  requireSubject(subjectId);
  requireRegistered(model, enterpriseId);
}

/** How every contract begins. */
export const newContract = (subjectId: string) =>
  ({
    subjectId,
    kind: 'ELECTRONIC_CONTRACT',
    cooperationMode: 'SUBLET_MODE',
    status: 'WAIT_SIGN',
    createTime: time(),
  }) satisfies Omit<Contract, 'id'>;

/** A contract was written or changed. Who proves themselves by a letter is checked first. */
export function afterWriting(model: Model, side: Side, id: string, { authType }: Party): void {
  if (authType === 'AUTHORIZATION_LETTER') submit(model, side, id, 'CREATE_AUDIT');
  else contractsOf(model, side).change(id, { status: 'WAIT_SIGN', failureCause: undefined });
}

/** What was signed on paper. Its screens name the files differently. */
export interface SignedFiles {
  id: string;
  signDate?: string;
  contracts?: FileAttachment[];
  contractAttachmentList?: FileAttachment[];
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

/** The other party signs in its own app. */
export const signsOnline = (side: Side): OutsideAction => ({
  label: `${USER_NATURE_TYPE[side].label}线上签署合同`,
  choices: model =>
    contractsOf(model, side)
      .all.filter(({ status }) => status === 'WAIT_SIGN')
      .map(contract => ({
        value: contract.id,
        label: `${codeOf(side, contract.id)} ${model.signers.get(partyOf(model, contract).signerId).name}`,
      })),
  run: (model, id) => sign(model, side, id),
});

export function cancel(model: Model, side: Side, id: string): void {
  openContract(model, side, id);
  contractsOf(model, side).cancel(id);
  for (const review of waitingReviews(model, side, id)) model.contractReviews.remove(review.id);
}

/** Each review is decided once; the contract moves on. */
export function decide(model: Model, reviewId: string, rejectReason?: string): void {
  const { side, contractId, auditType, status } = model.contractReviews.get(reviewId);
  if (status !== 'WAIT_APPROVE') refuse('该信息已审核');
  model.contractReviews.change(reviewId, { status: rejectReason ? 'REJECTED' : 'APPROVED' });
  const next: Partial<Contract> = rejectReason
    ? { status: 'APPROVE_FAIL', failureCause: rejectReason }
    : { status: auditType === 'UPLOAD_AUDIT' ? 'HAVE_SIGN' : 'WAIT_SIGN' };
  contractsOf(model, side).change(contractId, next);
}
