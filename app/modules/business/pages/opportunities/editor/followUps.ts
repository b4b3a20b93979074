import { api } from '@/api/api';
import type { FormHandle } from '@/form/HeldValues';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import type { CustomerChoice, OpportunityValues } from './OpportunityValues';
import { bringTaxRates } from './loadOpportunity';
import { signerLookUp } from './signers';
import { ratesOf, withTaxRates } from './taxRates';

/** What is looked up and renewed when the customer, the operator's company or the invoice is another one. */
export function followUps(form: () => FormHandle) {
  const deriveTaxRates = async () => {
    await bringTaxRates(form());
    const values = form().getData() as OpportunityValues;
    // Until both are known, nobody can say which rates apply.
    if (!values.subject?.value || !values.invoiceType) return;
    const { lines, changed } = withTaxRates(values.devices ?? [], ratesOf(values));
    if (!changed) return;
    form().change('devices', lines);
    $toast('设备税率发生变化，请重新确认');
  };
  const quietly = (lookUp: Promise<void>) => void lookUp.catch(error => $warn('[Opportunity]', error));
  const renewTaxRates = () => quietly(deriveTaxRates());
  const signers = signerLookUp(form, renewTaxRates);

  const loadTags = async ({ unifiedSocialCreditCode }: CustomerChoice) => {
    const fillIn = form().expectData();
    const query = { unifiedSocialCreditCode };
    fillIn({ customerTags: await api.enterprise.getEnterpriseTags<ReasonedTag[] | undefined>(query) });
  };

  return {
    customer: (customer: CustomerChoice | null) => {
      signers.customerChanged(customer);
      if (customer?.unifiedSocialCreditCode) quietly(loadTags(customer));
    },
    subject: () => {
      signers.subjectChanged();
      renewTaxRates();
    },
    invoiceType: renewTaxRates,
  };
}
