import { enumTable } from './enumTable';

/** What is reviewed: the creation of a contract, or the upload of its signed paper copy. */
export const REVIEW_TYPE = enumTable({
  CREATE_AUDIT: '创建审核',
  UPLOAD_AUDIT: '上传审核',
});

/** The other party of a contract. */
export const USER_NATURE_TYPE = enumTable({
  TENANT: '商户',
  CUSTOMER: '客户',
});
