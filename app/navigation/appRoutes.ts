import type { ComponentType } from 'react';
import { routes as billing } from '@/modules/billing/routes';
import { routes as business } from '@/modules/business/routes';
import { routes as common } from '@/modules/common/routes';
import { routes as contract } from '@/modules/contract/routes';
import { routes as timesheet } from '@/modules/timesheet/routes';
import { routes as enterprise } from '@/modules/enterprise/routes';
import { routes as merchantInformation } from '@/modules/merchantInformation/routes';
import { routes as order } from '@/modules/order/routes';
import { routes as site } from '@/modules/site/routes';
import { routes as suspension } from '@/modules/suspension/routes';
import { routes as user } from '@/modules/user/routes';
import type { FeatureScreen } from '@/services/screens';

/** The screens of all features by name. Each feature adds its own table here. */
export const appRoutes = {
  ...user,
  ...merchantInformation,
  ...business,
  ...billing,
  ...contract,
  ...timesheet,
  ...enterprise,
  ...order,
  ...site,
  ...suspension,
  ...common,
} satisfies Record<FeatureScreen, ComponentType>;
