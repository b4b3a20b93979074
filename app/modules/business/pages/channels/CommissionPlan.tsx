import { COMMISSION_RULES_URL } from '@/config/env';
import { StaticPage } from '@/kit/webPages/StaticPage';

declare module '@/services/screens' {
  interface Screens {
    CommissionPlan: undefined;
  }
}

/** Shows the web page with the rules for the commissions of channel partners. */
export const CommissionPlan = () => <StaticPage title="佣金规则" uri={COMMISSION_RULES_URL} />;
