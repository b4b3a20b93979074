import type { FormHandle } from '@/form/FormStore';
import type { OpportunityValues } from './OpportunityValues';
import { allValuationFields } from './valuationSections';

/** Without these not even a draft is saved. The first that is missing is told. */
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

/** Begin with a value, so they lack one only when somebody took it out. */
const VALUATION = Object.keys(allValuationFields);

/** A draft may be incomplete, but what is there has to be in order. */
export async function checkDraft(form: FormHandle): Promise<void> {
  await form.validateFields([...NEEDED, ...VALUATION]);
  await form.validateFields([], { requiredValidate: false });
}
