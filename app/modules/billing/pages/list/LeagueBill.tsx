import { Billing } from './Billing';

declare module '@/services/screens' {
  interface Screens {
    LeagueBill: undefined;
  }
}

/** The league business has no bills of its own here. */
export const LeagueBill = () => <Billing />;
