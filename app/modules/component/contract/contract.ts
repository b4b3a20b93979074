import type { PagedResult, PagedQuery } from '@/api/Calls';
import { codesByColor } from '@/config/enums/enumTable';
import { SIGN_STATUS } from '@/config/enums/signing';
import { formatDate } from '@/services/dates';
import { colorBy } from '@/kit/display/colorBy';
import { getCooperationModeName, isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { Tag } from '@/kit/display/TagRow';
import { isPersonal } from '../party/partyCodes';
import { PARTIES } from '../party/PARTIES';

declare module '@/api/Calls' {
  interface Calls {
    'contract.customerContractListNew': (query: CustomerContractQuery) => PagedResult<ContractListItem>;
    'contract.tenantContractList': (query: TenantContractQuery) => PagedResult<ContractListItem>;
    'contract.customerContractPageByCustomerIdNew': (
      query: PagedQuery & { customerId: string },
    ) => PagedResult<ContractListItem>;
    'contract.tenantContract': (query: PagedQuery & { tenantId: string }) => PagedResult<ContractListItem>;
  }
}

interface ContractQuery extends PagedQuery {
  regionId?: string;
  status?: string;
}

interface CustomerContractQuery extends ContractQuery {
  salesBdId?: string;
  type?: string;
  customerName?: string;
}

interface TenantContractQuery extends ContractQuery {
  merchantsBdId?: string;
  contractKind?: string;
  conditionName?: string;
}

/** A framework contract in a list, with a customer or with a merchant. */
export interface ContractListItem {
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

/** The differences between contracts with customers and contracts with merchants. */
export const contractSides = {
  customer: {
    nature: 'nature',
    signer: 'customerSigntory',
    kind: 'typeDesc',
    party: PARTIES.customer,
    screen: 'CustomerContractDetails',
    type: 'customerContract',
  },
  merchant: {
    nature: 'property',
    signer: 'tenantSigntory',
    kind: 'contractKindDesc',
    party: PARTIES.tenant,
    screen: 'ContractDetails',
    type: 'tenantContract',
  },
} as const;

export type ContractSide = (typeof contractSides)[keyof typeof contractSides];

export const contractTitle = (contract: ContractListItem, { nature, signer }: ContractSide) =>
  isPersonal(contract[nature]) ? contract[signer] : contract.enterpriseName;

export const contractPlace = ({ cityName, districtName }: ContractListItem) =>
  [cityName, districtName].filter(Boolean).join('-');

export const cooperationTag = (mode?: string): Tag => ({
  name: getCooperationModeName(mode),
  color: isIntermediateMode(mode) ? 'brown' : 'blue',
});

const signStatusColor = colorBy(codesByColor(SIGN_STATUS), 'blue');

export const signStatusTag = (status?: string, text?: string): Tag => ({
  name: text,
  color: signStatusColor(status),
});

export const contractTags = (contract: ContractListItem, { kind }: ContractSide): Tag[] => [
  { name: contract[kind], color: 'blush' },
  cooperationTag(contract.cooperationMode),
  signStatusTag(contract.status, contract.statusDesc),
];

export const hasFailed = ({ status }: Pick<ContractListItem, 'status'>) =>
  status === SIGN_STATUS.APPROVE_FAIL.value;

/** The date of signing, or else of creation, each with its label. */
export const contractDate = ({
  status,
  signDate,
  createTime,
}: Pick<ContractListItem, 'status' | 'signDate' | 'createTime'>) =>
  status === SIGN_STATUS.HAVE_SIGN.value
    ? (['签约时间：', formatDate(signDate)] as const)
    : (['创建时间：', formatDate(createTime)] as const);
