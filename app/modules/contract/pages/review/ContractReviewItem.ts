import type { PagedResult, PagedQuery } from '@/api/Calls';
import { REVIEW_TYPE } from '@/config/enums/contractReview';
import type { FileAttachment, StoredPictures } from '@/form/attachments/FileAttachment';
import type { Tag } from '@/kit/display/TagRow';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { formatDate } from '@/services/dates';
import { hyphenatedPlace } from '@/services/formats';
import type { SignerKind } from './signerKinds';

type List = (query: PagedQuery & { auditType?: string }) => PagedResult<ContractReviewItem>;
type Pass = (review: { id: string }) => void;
type Reject = (review: { id: string; rejectReason: string }) => void;

declare module '@/api/Calls' {
  interface Calls {
    'contractApprove.enterprisePage': List;
    'contractApprove.personPage': List;
    'contractApprove.enterpriseApprove': Pass;
    'contractApprove.personApprove': Pass;
    'contractApprove.enterpriseReject': Reject;
    'contractApprove.personReject': Reject;
  }
}

/** The signer of a contract, as submitted for review. */
export interface ContractReviewItem {
  id: string;
  /** WAIT_APPROVE while it waits for a decision */
  status?: string;
  auditType?: string;
  auditTypeDesc?: string;
  userNatureTypeDesc?: string;
  enterpriseName?: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
  contractSignerIdNumber?: string;
  bankAccount?: string;
  bankName?: string;
  headBankName?: string;
  bankNum?: string;
  bankProvinceName?: string;
  bankCityName?: string;
  authorizationLetter?: StoredPictures;
  paperContractLicense?: FileAttachment[];
  salesBdName?: string;
  createTime?: string;
}

export const submissionTime = ({ createTime }: ContractReviewItem) =>
  formatDate(createTime, 'YYYY-MM-DD HH:mm:ss');

export const reviewTags = ({ auditType, auditTypeDesc, userNatureTypeDesc }: ContractReviewItem): Tag[] => [
  { name: auditTypeDesc, color: auditType === REVIEW_TYPE.CREATE_AUDIT.value ? 'green' : 'sapphire' },
  { name: userNatureTypeDesc, color: 'blush' },
];

/** The rows that the reviewer has to check. */
export function reviewProfile(kind: SignerKind, signer: ContractReviewItem): RecordSection[] {
  const person = [
    { name: '签署人', value: signer.contractSignerName },
    { name: '联系电话', value: signer.contractSignerPhone },
    { name: '身份证号码', value: signer.contractSignerIdNumber },
  ];
  const nature = { name: '用户性质', value: signer.userNatureTypeDesc };
  const submission = [
    { name: 'BD姓名', value: signer.salesBdName },
    { name: '纸质合同', value: signer.paperContractLicense, type: 'pdf&image' as const },
    { name: '提交时间', value: submissionTime(signer) },
  ];
  if (kind === 'PERSONAL') {
    const account = [
      { name: '银行账号', value: signer.bankAccount },
      { name: '开户行', value: signer.bankName },
    ];
    return [{ rows: [...person, ...account, nature, ...submission] }];
  }
  return [
    {
      rows: [
        { name: '所属企业', value: signer.enterpriseName },
        { name: '统一社会信用代码', value: signer.unifiedSocialCreditCode },
        { name: '法人姓名', value: signer.legalPerson },
        ...person,
        nature,
        { name: '对公银行账号', value: signer.bankAccount },
        { name: '开户行总行名称', value: signer.headBankName },
        { name: '开户行支行全称', value: signer.bankName },
        { name: '联行号/大额行号', value: signer.bankNum },
        { name: '开户行所在省市', value: hyphenatedPlace(signer.bankProvinceName, signer.bankCityName) },
        { name: '企业授权书', value: signer.authorizationLetter, type: 'imgList' },
        ...submission,
      ],
    },
  ];
}
