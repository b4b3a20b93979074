import { lazyScreens } from '@/kit/screen/lazyScreens';

/**
 * No code of the app opens `TenantContractSign`, `ContractSign`, `ContractSignUpload`, `UploadContract`,
 * `CustomerUploadContract` or `ContractReviewList`, but web pages and notifications can.
 */
export const routes = lazyScreens({
  ContractList: () => import('./pages/ContractList'),
  ContractDetails: () => import('./pages/details/ContractDetails'),
  CustomerContractDetails: () => import('./pages/details/ContractDetails'),
  ContractForm: () => import('./pages/form/ContractForm'),
  CustomerContractForm: () => import('./pages/form/ContractForm'),
  TenantContractSign: () => import('./pages/signing/submissionScreens'),
  ContractSign: () => import('./pages/signing/submissionScreens'),
  ContractSignUpload: () => import('./pages/signing/submissionScreens'),
  UploadContract: () => import('./pages/signing/submissionScreens'),
  UploadContractImage: () => import('./pages/signing/submissionScreens'),
  CustomerUploadContract: () => import('./pages/signing/submissionScreens'),
  CustomerUploadContractImage: () => import('./pages/signing/submissionScreens'),
  ContractReview: () => import('./pages/review/ContractReview'),
  ContractReviewList: () => import('./pages/review/ContractReview'),
  ContractReviewDetail: () => import('./pages/review/ContractReviewDetail'),
});
