import { omit, pick } from 'es-toolkit';
import { INVOICE_TYPE } from '@/config/enums/leaseEnums';
import { type Divisions, type SentDivisions, sentDivisions } from '@/services/places/divisions';
import type { OpportunityValues } from './OpportunityValues';
import { settlementTerms } from './settlementFields';
import type { StoredOpportunity } from './startingValues';
import { valuationTerms } from './valuationSections';

declare module '@/api/Calls' {
  interface Calls {
    /** The `commit…` endpoints also submit the opportunity to the dispatcher. A new opportunity's id is returned. */
    'business.add': (form: OpportunityForm) => string;
    'business.commitAdd': (form: OpportunityForm) => string;
    'business.edit': (form: OpportunityForm) => void;
    'business.commitEdit': (form: OpportunityForm) => void;
  }
}

/** The request that saves an opportunity: the stored record, overwritten with the values of the form. */
export interface OpportunityForm
  extends Omit<StoredOpportunity, 'subjectId' | keyof Divisions>, SentDivisions {
  subjectId?: string | null;
  invoiceType?: string | null;
  invoiceNode?: string | null;
  /** The text for the customer's signer: name and phone number. */
  singer?: string;
  /** The chosen options. Their ids are sent as well, in fields of their own. */
  customer?: object | null;
  subject?: object | null;
  project?: object | null;
  division?: Divisions | null;
  /** The lead in the external CRM that the opportunity was made from, and the `scene` that the CRM passed. */
  didudaLeadId?: string;
  neoScene?: string;
  operateSource?: string;
}

/** What the external CRM passes when an opportunity is created from there. */
export interface CrmSource {
  scene?: string;
  /** The id of the lead in the CRM. */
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
    // null removes the company from a draft. If the field were missing, the server would keep the company.
    subjectId: subject?.value ?? null,
    subjectName: subject?.label,
    taxpayerQualificationType: subject?.taxpayerQualificationType,
    project: project && pick(project, ['label', 'value']),
    projectId: project?.value,
    projectName: project?.label,
    division,
    ...(division && sentDivisions(division)),
    ...invoices,
    // Only the form needs the keys of the lines.
    devices: values.devices?.map(line => omit(line, ['key'])),
    costs: values.costs?.map(cost => omit(cost, ['undertakeObjectDesc'])),
    settlementInvoiceTerms: { ...settlementTerms(values), ...invoices },
    valuation: valuationTerms(values),
    // Without `crm`, the record keeps the lead that it was made from, if any.
    ...(crm && { neoScene: crm.scene, didudaLeadId: crm.objectId }),
    operateSource: 'LAN_QI_CRM_APP',
  };
}
