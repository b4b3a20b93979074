import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { Action } from '@/kit/screen/Action';

export type OpportunityAction = Action<BusinessOpportunity>;

/** Returns a predicate for opportunities in one of these states, which are codes of BusinessStatus. */
export const hasStatus =
  (...states: string[]) =>
  ({ status = '' }: BusinessOpportunity) =>
    states.includes(status);

/** Whether the opportunity has an order, signed or not. */
export const hasOrder = hasStatus('WAIT_SIGN_CONTRACT', 'SIGNED_CONTRACT');
