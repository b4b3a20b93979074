import { pick } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { ValuesOf } from '@/form/fieldTypes';
import { type Divisions, divisionsOf, withoutDivisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import { type clueCustomerFields, type clueDemandFields, placeChoice } from './clueFields';
import type { ClueForm, ClueRecord } from './ClueRecord';

type ClueValues = ValuesOf<ReturnType<typeof clueCustomerFields> & typeof clueDemandFields>;

/** A new clue starts with one empty device demand, as it needs at least one. */
export const NEW_CLUE: FormValues = { deviceCategory: [{}] };

const levelOf = ({ clueLevel, clueLevelLabel }: ClueRecord) =>
  clueLevel === 'NONE' ? undefined : { label: clueLevelLabel, value: clueLevel };

/** Fills the form with a stored clue. */
export const clueValues = (clue: ClueRecord): FormValues => ({
  ...pick(clue, ['customerContacts', 'customerPhone', 'expiration', 'addressDescription']),
  customerId: { label: clue.customerName, value: clue.customerId },
  clueLevel: levelOf(clue),
  division: divisionsOf(clue),
  // Without province, city and district, as these have a field of their own.
  address: clue.address && placeChoice(withoutDivisions(clue.address as MapAddress)),
  constructionType: { label: clue.constructionTypeLabel, value: clue.constructionType },
  deviceCategory: clue.deviceCategory?.map(({ deviceCategoryIds, ...device }) => ({
    deviceCategoryIds: deviceCategoryIds?.length
      ? { label: device.deviceCategoryName, value: deviceCategoryIds }
      : undefined,
    deviceAmount: device.deviceAmount,
  })),
});

export const clueRequest = ({
  division,
  address,
  deviceCategory,
  ...values
}: ClueValues): Partial<ClueForm> => {
  const divisions = divisionsOf((division ?? {}) as Divisions);
  return {
    ...values,
    ...divisions,
    ...(!!address && { address: { ...divisions, ...(address as MapAddress) } }),
    deviceCategory: (deviceCategory as ClueForm['deviceCategory'] | undefined)?.map(row => ({
      ...row,
      deviceCategoryId: row.deviceCategoryIds.at(-1) ?? '',
    })),
  };
};
