import { lazyScreens } from '@/modules/component/screen/lazyScreens';

export const routes = lazyScreens({
  EnterWork: () => import('./workbench/EnterWork'),
  EnterApplyDetail: () => import('./applies/EnterApplyDetail'),
  EnterNotifyDetail: () => import('./notices/EnterNotifyDetail'),
  NoticeTenantPage: () => import('./notices/NoticeTenantPage'),
  LogisticsList: () => import('./carriers/LogisticsList'),
  LogisticsListShow: () => import('./carriers/LogisticsListShow'),
  DeviceStart: () => import('./departure/DeviceStart'),
  AddDeviceCard: () => import('./departure/AddDeviceCard'),
  ChangeLogisticsDevice: () => import('./departure/ChangeLogisticsDevice'),
  SelectBot: () => import('./departure/SelectBot'),
  NewLogistics: () => import('./carriers/NewLogistics'),
  EnterNotifyDeviceList: () => import('./devices/EnterNotifyDeviceList'),
  EnterDeviceList: () => import('./devices/EnterDeviceList'),
  RefuseEnter: () => import('./devices/RefuseEnter'),
  ChangeEnterInfo: () => import('./devices/ChangeEnterInfo'),
  EnterConfirm: () => import('./confirmation/EnterConfirm'),
});
