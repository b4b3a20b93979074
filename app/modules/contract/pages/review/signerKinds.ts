import { api } from '@/api/api';
import { Authority } from '@/stores/Authority';

const codes = Authority.contractApprove;

/** Enterprises and private persons are reviewed in separate lists, by different people. */
export const signerKinds = {
  ENTERPRISE: {
    name: '企业员工合同',
    lookCode: codes.enterpriseContractApprove,
    decideCode: codes.enterpriseContractApproveBtn,
    list: api.contractApprove.enterprisePage,
    pass: api.contractApprove.enterpriseApprove,
    reject: api.contractApprove.enterpriseReject,
  },
  PERSONAL: {
    name: '个人合同',
    lookCode: codes.personContractApprove,
    decideCode: codes.personContractApproveBtn,
    list: api.contractApprove.personPage,
    pass: api.contractApprove.personApprove,
    reject: api.contractApprove.personReject,
  },
};

export type SignerKind = keyof typeof signerKinds;
