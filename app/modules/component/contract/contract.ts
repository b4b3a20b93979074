import { optionOf } from '@/config/enums/enumTable';
import { SIGN_STATUS } from '@/config/enums/signing';
import { formatDate } from '@/services/dates';
import { getCooperationModeName, isIntermediateMode } from '../display/cooperationMode';
import type { Tag } from '../display/TagRow';
import { isPersonal } from '../party/partyCodes';

/** A framework contract in a list, with a customer or with a merchant. */
export interface Contract {
  id?: string;
  nature?: string;
  property?: string;
  customerSigntory?: string;
  tenantSigntory?: string;
  enterpriseName?: string;
  cityName?: string;
  districtName?: string;
  typeDesc?: string;
  contractKindDesc?: string;
  cooperationMode?: string;
  status?: string;
  statusDesc?: string;
  failureCause?: string | null;
  salesBdName?: string;
  merchantsBdName?: string;
  signDate?: string;
  createTime?: string;
}

/** What differs between the two sides' contracts. */
export const contractSides = {
  customer: {
    nature: 'nature',
    signer: 'customerSigntory',
    kind: 'typeDesc',
    bd: ['客户BD：', 'salesBdName'],
    screen: 'CustomerContractDetails',
    type: 'customerContract',
  },
  merchant: {
    nature: 'property',
    signer: 'tenantSigntory',
    kind: 'contractKindDesc',
    bd: ['商户BD：', 'merchantsBdName'],
    screen: 'ContractDetails',
    type: 'tenantContract',
  },
} as const;

export type ContractSide = (typeof contractSides)[keyof typeof contractSides];

export const contractTitle = (contract: Contract, { nature, signer }: ContractSide) =>
  isPersonal(contract[nature]) ? contract[signer] : contract.enterpriseName;

export const contractPlace = ({ cityName, districtName }: Contract) =>
  [cityName, districtName].filter(Boolean).join('-');

export const contractTags = (contract: Contract, { kind }: ContractSide): Tag[] => [
  { name: contract[kind], color: 'blush' },
  {
    name: getCooperationModeName(contract.cooperationMode),
    color: isIntermediateMode(contract.cooperationMode) ? 'brown' : 'blue',
  },
  { name: contract.statusDesc, color: optionOf(SIGN_STATUS, contract.status)?.color ?? 'blue' },
];

export const hasFailed = ({ status }: Contract) => status === SIGN_STATUS.APPROVE_FAIL.value;

export const contractDate = ({ status, signDate, createTime }: Contract) =>
  status === SIGN_STATUS.HAVE_SIGN.value
    ? `签约时间：${formatDate(signDate)}`
    : `创建时间：${formatDate(createTime)}`;
