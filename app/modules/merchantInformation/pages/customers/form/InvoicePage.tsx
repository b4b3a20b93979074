import { useMemo } from 'react';
import { invoiceFields } from '@/modules/component/party/form/partyFields';
import { usePartyForm } from '@/modules/component/party/form/PartyForm';
import { PartyPage } from '@/modules/component/party/form/PartyPage';
import { isPersonal } from '@/modules/component/party/partyCodes';

export function InvoicePage() {
  const { nature } = usePartyForm();
  const fields = useMemo(() => invoiceFields(isPersonal(nature)), [nature]);
  return <PartyPage section="invoice" fields={fields} />;
}
