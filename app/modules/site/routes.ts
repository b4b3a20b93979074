import { lazyScreens } from '@/modules/component/screen/lazyScreens';

export const routes = lazyScreens({
  EnterWork: () => import('./workbench/EnterWork'),
});
