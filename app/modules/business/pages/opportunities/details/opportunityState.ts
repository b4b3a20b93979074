import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { Action } from '@/kit/screen/Action';

export type OpportunityAction = Action<BusinessOpportunity>;

/** Whether an opportunity stands in one of the states; their codes are those of BusinessStatus. */
export const hasStatus =
  (...states: string[]) =>
  ({ status = '' }: BusinessOpportunity) =>
    states.includes(status);

/** Its order is there, signed or not. */
export const hasOrder = hasStatus('WAIT_SIGN_CONTRACT', 'SIGNED_CONTRACT');
