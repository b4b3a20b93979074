import type { FormHandle } from '@/form/FormStore';
import type { OpportunityValues } from './OpportunityValues';
import { allValuationFields } from './valuationSections';

/** Even a draft needs these fields. The first one that is empty is reported. */
const NEEDED: (keyof OpportunityValues)[] = [
  'customer',
  'invoiceType',
  'invoiceNode',
  'customerContacts',
  'customerContactsPhone',
  'project',
  'constructionContentTypes',
  'projectContent',
  'deliveryMethod',
];

/** These fields have default values, so they are only empty if the user has cleared them. */
const VALUATION = Object.keys(allValuationFields);

/** A draft may be incomplete, but the values that it has must be valid. */
export async function checkDraft(form: FormHandle): Promise<void> {
  await form.validateFields([...NEEDED, ...VALUATION]);
  await form.validateFields([], { requiredValidate: false });
}
