import { omit, pick } from 'es-toolkit';
import { INVOICE_TYPE } from '@/config/enums/leaseEnums';
import type { Divisions } from '@/services/places/divisions';
import type { OpportunityValues } from './OpportunityValues';
import { settlementTerms } from './settlementFields';
import type { StoredOpportunity } from './startingValues';
import { valuationTerms } from './valuationSections';

declare module '@/api/Calls' {
  interface Calls {
    /** Saved as a draft, or handed to the dispatcher at once. A new one answers with its id. */
    'business.add': (form: OpportunityForm) => string;
    'business.commitAdd': (form: OpportunityForm) => string;
    'business.edit': (form: OpportunityForm) => void;
    'business.commitEdit': (form: OpportunityForm) => void;
  }
}

/** What is sent of an opportunity: the record as it came, and over it what the form says. */
export interface OpportunityForm extends Omit<StoredOpportunity, 'subjectId'> {
  subjectId?: string | null;
  invoiceType?: string | null;
  invoiceNode?: string | null;
  /** Who signs for the customer, as it is shown. */
  singer?: string;
  /** Choices stand beside their ids. */
  customer?: object | null;
  subject?: object | null;
  project?: object | null;
  division?: Divisions | null;
  /** The lead in the outside CRM that it was made from, and the way that led here. */
  didudaLeadId?: string;
  neoScene?: string;
  operateSource?: string;
}

/** What the outside CRM says when an opportunity is made from it. */
export interface CrmSource {
  scene?: string;
  /** The lead there. */
  objectId?: string;
  /** A customer's id. */
  accountId?: string;
  [other: string]: unknown;
}

export function opportunityRequest(values: OpportunityValues, crm?: CrmSource): OpportunityForm {
  const { record, customer, subject, project, division, invoiceType } = values;
  const invoices = {
    invoiceType,
    invoiceNode: invoiceType === INVOICE_TYPE.NO_INVOICING.value ? null : values.invoiceNode,
  };
  return {
    ...record,
    ...pick(values, [
      'customerNature',
      'needTransferEnterpriseOrder',
      'singer',
      'singerName',
      'singerPhone',
      'customerContacts',
      'customerContactsPhone',
      'address',
      'constructionContentTypes',
      'projectContent',
      'deliveryMethod',
    ]),
    customer: customer && pick(customer, ['label', 'value']),
    customerId: customer?.value,
    customerName: customer?.label,
    subject,
    // One that was taken out of a draft is gone. Left out, it would stay.
    subjectId: subject?.value ?? null,
    subjectName: subject?.label,
    taxpayerQualificationType: subject?.taxpayerQualificationType,
    project: project && pick(project, ['label', 'value']),
    projectId: project?.value,
    projectName: project?.label,
    division,
    ...division,
    ...invoices,
    // The keys of the lines are the form's own.
    devices: values.devices?.map(line => omit(line, ['key'])),
    costs: values.costs?.map(cost => omit(cost, ['undertakeObjectDesc'])),
    settlementInvoiceTerms: { ...settlementTerms(values), ...invoices },
    valuation: valuationTerms(values),
    // Else a record that was made there keeps its own.
    ...(crm && { neoScene: crm.scene, didudaLeadId: crm.objectId }),
    operateSource: 'LAN_QI_CRM_APP',
  };
}
