import type { Page, PageQuery } from '@/api/Calls';
import { codesByColor } from '@/config/enums/enumTable';
import { SIGN_STATUS } from '@/config/enums/signing';
import { formatDate } from '@/services/dates';
import { colorBy } from '../display/colorBy';
import { getCooperationModeName, isIntermediateMode } from '../display/cooperationMode';
import type { Tag } from '../display/TagRow';
import { isPersonal } from '../party/partyCodes';
import { PARTIES } from '../party/PARTIES';

declare module '@/api/Calls' {
  interface Calls {
    'contract.customerContractListNew': (query: CustomerContractQuery) => Page<Contract>;
    'contract.tenantContractList': (query: TenantContractQuery) => Page<Contract>;
    'contract.customerContractPageByCustomerIdNew': (
      query: PageQuery & { customerId: string },
    ) => Page<Contract>;
    'contract.tenantContract': (query: PageQuery & { tenantId: string }) => Page<Contract>;
  }
}

interface ContractQuery extends PageQuery {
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

export const contractTitle = (contract: Contract, { nature, signer }: ContractSide) =>
  isPersonal(contract[nature]) ? contract[signer] : contract.enterpriseName;

export const contractPlace = ({ cityName, districtName }: Contract) =>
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

export const contractTags = (contract: Contract, { kind }: ContractSide): Tag[] => [
  { name: contract[kind], color: 'blush' },
  cooperationTag(contract.cooperationMode),
  signStatusTag(contract.status, contract.statusDesc),
];

export const hasFailed = ({ status }: Pick<Contract, 'status'>) => status === SIGN_STATUS.APPROVE_FAIL.value;

/** The day that counts, after what it is. */
export const contractDate = ({
  status,
  signDate,
  createTime,
}: Pick<Contract, 'status' | 'signDate' | 'createTime'>) =>
  status === SIGN_STATUS.HAVE_SIGN.value
    ? (['签约时间：', formatDate(signDate)] as const)
    : (['创建时间：', formatDate(createTime)] as const);
