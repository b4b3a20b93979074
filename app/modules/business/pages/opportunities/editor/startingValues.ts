import { pick } from 'es-toolkit';
import { labelOf } from '@/config/enums/enumTable';
import { PAYMENT_TYPE } from '@/config/enums/leaseEnums';
import type { FormValues } from '@/form/fields';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { CostItem } from '@/modules/component/opportunity/costs';
import { type Divisions, divisionsOf } from '@/services/places/divisions';
import type { DeviceDemand } from '../device/DeviceDemand';
import { startingCosts } from './costs';
import type { CostCatalogEntry, CostRow } from './CostRow';
import { withKeys } from './deviceLines';
import type { OpportunityValues } from './OpportunityValues';
import { dueOnEntry } from './settlementFields';
import { signerText } from './signers';
import type { TaxRateNode } from './taxRates';
import { tentativeTotal } from './tentativeTotal';

declare module '@/api/Calls' {
  interface Calls {
    'business.detail': (query: { id: string }) => OpportunityRecord;
  }
}

/** A stored opportunity, or what is known of a new one. */
export interface StoredOpportunity
  extends Omit<Partial<BusinessOpportunity>, 'devices' | 'costs'>, Divisions {
  devices?: DeviceDemand[] | null;
  costs?: CostRow[] | null;
  clueId?: string;
  projectId?: string;
  taxpayerQualificationType?: string;
  needTransferEnterpriseOrder?: boolean | null;
  constructionContentTypes?: string[] | null;
  deliveryMethod?: string;
}

/** An opportunity with all details that its form needs. */
interface OpportunityRecord
  extends BusinessOpportunity, Omit<StoredOpportunity, keyof BusinessOpportunity | 'clueId'> {
  devices: DeviceDemand[];
  costs: (CostItem & CostRow)[];
}

/** The server's catalogs, which are the same for all opportunities. */
export interface Catalogs {
  costCatalog: CostCatalogEntry[];
  taxRateTable: TaxRateNode[];
}

const choice = (value: string | null | undefined, label: string | undefined) =>
  value ? { value, label } : undefined;

export function startingValues(record: StoredOpportunity, catalogs: Catalogs): FormValues {
  const { settlementInvoiceTerms, valuation, constructionContentTypes: works } = record;
  const devices = withKeys(record.devices);
  const costs = startingCosts(record.costs, catalogs.costCatalog);
  const total = { totalTentativeOrderPay: tentativeTotal(devices, costs) };
  const { settlementPaymentType: payment, signSealAfterDay: period } = settlementInvoiceTerms ?? {};
  return {
    ...catalogs,
    record,
    ...pick(record, [
      'customerNature',
      'needTransferEnterpriseOrder',
      'singerName',
      'singerPhone',
      'customerContacts',
      'customerContactsPhone',
      'address',
      'projectContent',
      'deliveryMethod',
    ]),
    customer: choice(record.customerId, record.customerName),
    subject: record.subjectId && {
      ...choice(record.subjectId, record.subjectName),
      taxpayerQualificationType: record.taxpayerQualificationType,
    },
    singer: signerText(record),
    project: choice(record.projectId, record.projectName ?? ''),
    division: record.provinceCode && divisionsOf(record),
    constructionContentTypes: works?.length
      ? { value: works, label: record.constructionContentTypeDescList?.join('、') }
      : undefined,

    devices,
    costs,
    ...valuation,
    ...settlementInvoiceTerms,
    // The pickers may no longer offer these, so their labels are given as well.
    settlementPaymentType: choice(payment, labelOf(PAYMENT_TYPE, payment)),
    signSealAfterDay: period == null ? undefined : { label: String(period), value: period },
    ...total,
    ...dueOnEntry({ ...settlementInvoiceTerms, ...total }),
  } satisfies { [Key in keyof OpportunityValues]: unknown };
}
