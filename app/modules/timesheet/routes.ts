import { lazyScreens } from '@/kit/screen/lazyScreens';

export const routes = lazyScreens({
  WorkOrderList: () => import('./WorkOrderList'),
  WorkOrderDetails: () => import('./WorkOrderDetails'),
  NewDeskSchedule: () => import('./NewDeskSchedule'),
  DeskScheduleDetails: () => import('./DeskScheduleDetails'),
});
