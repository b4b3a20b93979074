import { enumTable } from './enumTable';

/** How a contract is signed. */
export const SIGN_TYPE = enumTable({
  ELECTRONIC_CONTRACT: '电子合同',
  PAPER_CONTRACT: '纸质合同',
});

/** The progress of signing a contract. */
export const SIGN_STATUS = enumTable({
  WAIT_SIGN: { label: '待签约', color: 'brown' },
  HAVE_SIGN: { label: '已签约', color: 'green' },
  WAIT_APPROVE: { label: '待审核', color: 'brown' },
  APPROVE_FAIL: { label: '审核失败', color: 'blush_o' },
});
