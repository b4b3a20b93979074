import { lazyScreens } from '@/modules/component/screen/lazyScreens';

export const routes = lazyScreens({
  CustomerList: () => import('./pages/customers/CustomerList'),
  NewCustomer: () => import('./pages/customers/form/NewCustomer'),
  CustomerDetails: () => import('./pages/customers/CustomerDetails'),
  CustomerSetAssistBd: () => import('./pages/customers/assistBds/CustomerSetAssistBd'),
  CustomerSelectAssistBd: () => import('./pages/customers/assistBds/CustomerSelectAssistBd'),
  SelectSigner: () => import('./pages/customers/SelectSigner'),
  CustomerProjectRel: () => import('./pages/customers/CustomerProjectRel'),
  ProjectList: () => import('./pages/projects/ProjectList'),
  ProjectDetails: () => import('./pages/projects/ProjectDetails'),
  NewProject: () => import('./pages/projects/NewProject'),
  VisitTabList: () => import('./pages/visits/VisitTabList'),
  VisitList: () => import('./pages/visits/VisitList'),
  VisitDetails: () => import('./pages/visits/VisitDetails'),
  NewVisit: () => import('./pages/visits/NewVisit'),
  ApproveList: () => import('./pages/approvals/ApproveList'),
  ApproveDetails: () => import('./pages/approvals/ApproveDetails'),
  ApproveReject: () => import('./pages/approvals/ApproveReject'),
  DeviceInfoEntry: () => import('./pages/devices/DeviceInfoEntry'),
  DeviceNoList: () => import('./pages/devices/DeviceNoList'),
  DeviceBindingResult: () => import('./pages/devices/DeviceBindingResult'),
});
