import { pick } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { ValuesOf } from '@/form/fieldTypes';
import { type Divisions, divisionsOf, withoutDivisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import { type clueCustomerFields, type clueDemandFields, placeChoice } from './clueFields';
import type { ClueForm, ClueRecord } from './ClueRecord';

type ClueValues = ValuesOf<ReturnType<typeof clueCustomerFields> & typeof clueDemandFields>;

/** A new clue asks for one kind of machines at least. */
export const NEW_CLUE: FormValues = { deviceCategory: [{}] };

const levelOf = ({ clueLevel, clueLevelLabel }: ClueRecord) =>
  clueLevel === 'NONE' ? undefined : { label: clueLevelLabel, value: clueLevel };

/** A saved clue as the form takes it over. */
export const filledClue = (clue: ClueRecord): FormValues => ({
  ...pick(clue, ['customerContacts', 'customerPhone', 'expiration', 'addressDescription']),
  customerId: { label: clue.customerName, value: clue.customerId },
  clueLevel: levelOf(clue),
  division: divisionsOf(clue),
  // Its divisions are those of the clue, which are asked for by themselves.
  address: clue.address && placeChoice(withoutDivisions(clue.address as MapAddress)),
  constructionType: { label: clue.constructionTypeLabel, value: clue.constructionType },
  deviceCategory: clue.deviceCategory?.map(({ deviceCategoryIds, ...device }) => ({
    deviceCategoryIds: deviceCategoryIds?.length
      ? { label: device.deviceCategoryName, value: deviceCategoryIds }
      : undefined,
    deviceAmount: device.deviceAmount,
  })),
});

/** What is sent to save a clue. */
export const clueRequest = ({ division, address, deviceCategory, ...values }: ClueValues) => {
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
