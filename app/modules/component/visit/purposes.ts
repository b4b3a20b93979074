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

/** The purposes of one kind of visits: how they are chosen, shown, sent, and searched for. */
export interface Purposes {
  field: FieldConfig & { valueType: 'picker' };
  filter: QueryFilter;
  names: (visit: Visit) => string[];
  /** The field's value for a saved visit. */
  toFieldValue: (visit: Visit) => { label: string; value: unknown };
  /** Turns the field's value into the request. */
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

/** Whether the visit had a purpose that is not in the list. */
export const hasOtherPurpose = (purposes: unknown): boolean =>
  Array.isArray(purposes) && purposes.includes('OTHER');

interface MerchantPurpose {
  id: string | number;
  name: string;
  children?: MerchantPurpose[] | null;
}

const option = ({ id, name }: MerchantPurpose) => ({ value: String(id), label: name });

/** Each sub-purpose has the id of its purpose, as the filter reports only what was chosen last. */
const loadPurposes = async () =>
  (await api.merchant.getPurposeList()).map(purpose => ({
    ...option(purpose),
    children: purpose.children?.map(child => ({ ...option(child), parentId: String(purpose.id) })),
  }));

/** The purposes as the two-column picker reports them. */
interface ChosenPurposes {
  parentIdArr: string[];
  childrenIdArr: string[];
}

const split = (ids?: string | null) => ids?.split(',') ?? [];

/** Visits to merchants have sub-purposes, each of which belongs to a purpose. */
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
