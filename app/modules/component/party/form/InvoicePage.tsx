import { invoiceFields } from './partyFields';
import { usePartyForm } from './PartyForm';
import { PartyPage } from './PartyPage';

/** What invoices to the party are made out with. */
export const InvoicePage = () => (
  <PartyPage section="invoice" fields={invoiceFields(usePartyForm().personal)} />
);
