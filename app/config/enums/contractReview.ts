import { enumTable } from './enumTable';

/** What of a contract is checked. */
export const REVIEW_TYPE = enumTable({
  CREATE_AUDIT: '创建审核',
  UPLOAD_AUDIT: '上传审核',
});

/** Whom a contract is made with. */
export const USER_NATURE_TYPE = enumTable({
  TENANT: '商户',
  CUSTOMER: '客户',
});
