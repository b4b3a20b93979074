import { lazyScreens } from '@/modules/component/screen/lazyScreens';

export const routes = lazyScreens({
  ContractList: () => import('./pages/ContractList'),
  ContractDetails: () => import('./pages/details/ContractDetails'),
  CustomerContractDetails: () => import('./pages/details/ContractDetails'),
  ContractForm: () => import('./pages/form/ContractForm'),
  CustomerContractForm: () => import('./pages/form/ContractForm'),
  TenantContractSign: () => import('./pages/signing/SignedContract'),
  ContractSign: () => import('./pages/signing/SignedContract'),
  ContractSignUpload: () => import('./pages/signing/SignedContract'),
  UploadContract: () => import('./pages/signing/SignedContract'),
  UploadContractImage: () => import('./pages/signing/SignedContract'),
  CustomerUploadContract: () => import('./pages/signing/SignedContract'),
  CustomerUploadContractImage: () => import('./pages/signing/SignedContract'),
  ContractReview: () => import('./pages/review/ContractReview'),
  ContractReviewList: () => import('./pages/review/ContractReview'),
  ContractReviewDetail: () => import('./pages/review/ContractReviewDetail'),
});
