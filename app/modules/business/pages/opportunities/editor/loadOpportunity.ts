import { omit } from 'es-toolkit';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import type { FormValues } from '@/form/fields';
import type { DeviceDemand } from '../device/DeviceDemand';
import { clueOpportunity } from './clueOpportunity';
import { defaultSigning, signerOf } from './signers';
import { type Catalogs, startingValues, type StoredOpportunity } from './startingValues';

/** Where an opportunity comes from: it is there already, a clue becomes one, or a customer wants one. */
export interface OpportunitySource {
  id?: string;
  /** The enterprise that has taken over from a person what was agreed there. */
  takenOverBy?: string;
  clueId?: string;
  customerId?: string;
  /** What the caller knows better than the clue. */
  defaultInfoData?: object;
}

/** A device is stored with the ids of its category and brand; pickers hold them as choices. */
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

/** What belongs to the customer, not to what was agreed. */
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

/** What was agreed with a person, for the enterprise that has taken it over from them. */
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
    // A new opportunity would lack the costs that all have; a stored one has its own.
    if (!id) throw error;
    $toast(messageOf(error));
    return [];
  });
  // Whoever opens a device asks for them again.
  const rates = api.business.getTaxRateList({}).catch(() => []);
  const [costCatalog, taxRateTable] = await Promise.all([costs, rates]);
  return { costCatalog, taxRateTable };
}

/** Brings what the form of an opportunity begins with. The catalogs that it has already aren't asked for again. */
export async function loadOpportunity(source: OpportunitySource, known?: Catalogs): Promise<FormValues> {
  const [record, { costCatalog, taxRateTable }] = await Promise.all([
    loadRecord(source),
    known ?? loadCatalogs(source),
  ]);
  return startingValues(record, { costCatalog, taxRateTable });
}
