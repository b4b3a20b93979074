import { omit } from 'es-toolkit';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import type { FormValues } from '@/form/fields';
import type { DeviceDemand } from '../device/DeviceDemand';
import { clueOpportunity } from './clueOpportunity';
import { defaultSigning, signerOf } from './signers';
import { type Catalogs, startingValues, type StoredOpportunity } from './startingValues';

/** What the opportunity form is opened for: a stored opportunity, a clue, or a customer. */
export interface OpportunitySource {
  id?: string;
  /** The enterprise that has taken over the order of a personal customer. */
  takenOverBy?: string;
  clueId?: string;
  customerId?: string;
  /** Takes precedence over the clue's own data. */
  defaultInfoData?: object;
}

/** A stored device has the ids of its category and brand, but the pickers of the form need options. */
const withChoices = (device: DeviceDemand): DeviceDemand => ({
  ...device,
  deviceCategory: device.deviceCategoryId
    ? { label: device.deviceCategoryName, value: device.deviceCategoryId }
    : null,
  brand: device.brandId ? { label: device.brandName, value: device.brandId } : null,
});

async function loadNewOpportunity({
  clueId,
  customerId,
  defaultInfoData,
}: OpportunitySource): Promise<StoredOpportunity> {
  if (clueId) {
    return clueOpportunity(clueId, await api.clue.details({ id: clueId }), defaultInfoData);
  }
  const customer = customerId && (await api.customer.details({ id: customerId }));
  if (!customer) return {};
  return {
    customerId,
    customerName: customer.name,
    customerNature: customer.customerNature ?? customer.nature,
    customerContacts: customer.contacts,
    customerContactsPhone: customer.phone,
  };
}

/** The fields that belong to the customer. An enterprise that takes over the terms has its own. */
const OF_CUSTOMER = [
  'customerId',
  'customerName',
  'customerNature',
  'customerContacts',
  'customerContactsPhone',
  'contractId',
  'needTransferEnterpriseOrder',
  'tags',
] as const satisfies readonly (keyof StoredOpportunity)[];

/** Puts the data of an enterprise in place of the personal customer's. The agreed terms stay. */
async function replaceCustomer(agreed: StoredOpportunity, enterpriseId: string): Promise<StoredOpportunity> {
  const customer = await loadNewOpportunity({ customerId: enterpriseId });
  const signer = await signerOf({ value: customer.customerId }, { value: agreed.subjectId });
  return { ...omit(agreed, OF_CUSTOMER), ...customer, ...signer };
}

async function loadRecord(source: OpportunitySource): Promise<StoredOpportunity> {
  const { id, takenOverBy } = source;
  if (id) {
    const stored = await api.business.detail({ id });
    const record = { ...stored, devices: stored.devices?.map(withChoices) };
    return takenOverBy && takenOverBy !== stored.customerId ? replaceCustomer(record, takenOverBy) : record;
  }
  const record = await loadNewOpportunity(source);
  return record.customerId ? { ...record, ...(await defaultSigning(record.customerId)) } : record;
}

async function loadCatalogs({ id }: OpportunitySource): Promise<Catalogs> {
  const costs = api.business.getCostList().catch((error: unknown) => {
    // A new opportunity needs the preset costs from the catalog. A stored one has its own costs.
    if (!id) throw error;
    $toast(messageOf(error));
    return [];
  });
  // If this fails, opening a device loads them again.
  const rates = api.business.getTaxRateList({}).catch(() => []);
  const [costCatalog, taxRateTable] = await Promise.all([costs, rates]);
  return { costCatalog, taxRateTable };
}

/** Loads the starting values of the opportunity form. Catalogs that are passed as `known` aren't loaded again. */
export async function loadOpportunity(source: OpportunitySource, known?: Catalogs): Promise<FormValues> {
  const [record, { costCatalog, taxRateTable }] = await Promise.all([
    loadRecord(source),
    known ?? loadCatalogs(source),
  ]);
  return startingValues(record, { costCatalog, taxRateTable });
}
