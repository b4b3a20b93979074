import { lazyScreens } from '@/kit/screen/lazyScreens';

export const routes = lazyScreens({
  ApplySuspensionList: () => import('./ApplySuspensionList'),
  CustomerApplySuspensionDetail: () => import('./details/CustomerApplySuspensionDetail'),
  TenantApplySuspensionDetail: () => import('./details/TenantApplySuspensionDetail'),
  TenantApplySuspensionRelate: () => import('./details/TenantApplySuspensionRelate'),
  ApplySuspensionDeviceDetail: () => import('./details/ApplySuspensionDeviceDetail'),
  ApplySuspensionEdit: () => import('./form/ApplySuspensionEdit'),
  ApplySuspensionType: () => import('./form/ApplySuspensionType'),
  TenantApplySuspensionEdit: () => import('./form/TenantApplySuspensionEdit'),
});
