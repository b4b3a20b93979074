import { routes as common } from '@/modules/common/routes';
import type { Routes } from '@/modules/component/screen/lazyScreens';
import { routes as merchantInformation } from '@/modules/merchantInformation/routes';
import { routes as user } from '@/modules/user/routes';

/** Every feature screen by its name. A feature joins here with its own table. */
export const appRoutes: Routes = {
  ...user,
  ...merchantInformation,
  ...common,
};
