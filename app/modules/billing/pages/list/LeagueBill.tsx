import { Billing } from './Billing';

declare module '@/services/screens' {
  interface Screens {
    LeagueBill: undefined;
  }
}

/** Joint ventures have no bills of their own in the app: this opens the same list. */
export const LeagueBill = () => <Billing />;
