import { api } from '@/api/api';
import { dictionary } from '@/form/choosers/dictionary';
import type { FieldConfig } from '@/form/fieldTypes';
import type { DictKey } from '@/stores/dictStore';
import { optionFilter } from '@/kit/filters/optionFilter';
import type { QueryFilter } from '@/kit/filters/QueryFilter';
import type { Visit } from './visits';

declare module '@/api/Calls' {
  interface Calls {
    'merchant.getPurposeList': () => MerchantPurpose[];
  }
}

/** What visits of a kind are for: how that is chosen, shown, sent, and looked for. */
export interface Purposes {
  field: FieldConfig & { valueType: 'picker' };
  filter: QueryFilter;
  names: (visit: Visit) => string[];
  /** What the field holds of a saved visit. */
  toFieldValue: (visit: Visit) => { label: string; value: unknown };
  /** What is sent of the field's value. */
  toRequest: (value: unknown) => object;
}

const NAME = '拜访目的';
const field = { title: NAME, valueType: 'picker', required: true, numberOfLines: 3 } as const;

/** Up to five entries of a dictionary. */
export function dictionaryPurposes(name: DictKey): Purposes {
  const names = ({ objectModels }: Visit) =>
    (objectModels ?? []).map(({ visitObjectiveDesc = '' }) => visitObjectiveDesc);
  return {
    field: { ...field, ...dictionary(name), pickerType: 'multiple', maxSize: 5 },
    filter: optionFilter('visitObjective', NAME, dictionary(name)),
    names,
    toFieldValue: visit => ({
      label: names(visit).join('、'),
      value: visit.objectModels?.map(({ visitObjective }) => visitObjective),
    }),
    toRequest: visitObjectives => ({ visitObjectives }),
  };
}

/** Somebody was visited for a purpose that is not in the list. */
export const hasOtherPurpose = (purposes: unknown): boolean =>
  Array.isArray(purposes) && purposes.includes('OTHER');

interface MerchantPurpose {
  id: string | number;
  name: string;
  children?: MerchantPurpose[] | null;
}

const option = ({ id, name }: MerchantPurpose) => ({ value: String(id), label: name });

/** A sub-purpose knows its purpose: the filter reports only what was chosen last. */
const loadPurposes = async () =>
  (await api.merchant.getPurposeList()).map(purpose => ({
    ...option(purpose),
    children: purpose.children?.map(child => ({ ...option(child), parentId: String(purpose.id) })),
  }));

/** As the two-column picker holds them. */
interface ChosenPurposes {
  parentIdArr: string[];
  childrenIdArr: string[];
}

const split = (ids?: string | null) => ids?.split(',') ?? [];

/** Merchants are visited for sub-purposes, each within its purpose. */
export const merchantPurposes: Purposes = {
  field: { ...field, pickerType: 'multipleColumns', type: 'multi', load: loadPurposes },
  filter: {
    key: 'visitPurposeId',
    name: NAME,
    filterType: 'multiple',
    load: loadPurposes,
    query: (chosen?: { value: string; parentId?: string }) => ({
      visitPurposeId: chosen?.parentId,
      visitSubPurposeId: chosen?.value,
    }),
  },
  names: ({ visitPurposeDesc }) => visitPurposeDesc?.split('，') ?? [],
  toFieldValue: ({ visitPurposeDesc, visitPurposeId, visitSubPurposeId }) => ({
    label: visitPurposeDesc ?? '',
    value: { parentIdArr: split(visitPurposeId), childrenIdArr: split(visitSubPurposeId) },
  }),
  toRequest: value => {
    const { parentIdArr, childrenIdArr } = value as ChosenPurposes;
    return {
      visitPurposeId: parentIdArr.join(','),
      visitSubPurposeId: childrenIdArr.join(','),
      visitObjectives: undefined,
    };
  },
};
