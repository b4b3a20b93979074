import { useRef } from 'react';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { px2dp } from '@/VyComponent/base/metrics';
import { loadWithRegistry } from '../../enterprise/loadWithRegistry';
import { FormScreen, type FormScreenProps, type Requesting } from '@/kit/screen/FormScreen';
import type { BankKeys } from './bankFields';
import { confirmFormerData } from './confirmFormerData';
import { useBankBranches } from './useBankBranches';
import { useSignatory } from './useSignatory';

interface PartyFormScreenProps<Rec extends object, Reply, Sent extends object> extends Omit<
  FormScreenProps<Fields, Rec, Reply, Sent>,
  'id' | 'load' | 'fill' | 'confirm' | 'onChangeListener' | 'request'
> {
  /** The id of the party that is edited; a new one has none. */
  id?: string;
  /** The party's enterprise. Its name may have changed in the public registry meanwhile. */
  enterpriseId?: string;
  load: (id: string) => Promise<Rec>;
  fill: (record: Rec) => Record<string, unknown>;
  /** The names of the party's fields for its bank account. */
  bank: BankKeys;
}

/**
 * The values that each form was opened with. A save loads the record again, but that may have a colleague's changes.
 */
const openedWith = new WeakMap<FormHandle, FormValues>();

/** The form of a customer or a merchant: several pages, saved together. */
export function PartyFormScreen<
  Rec extends object,
  Reply,
  Sent extends object,
  Filled extends Partial<Sent>,
>({
  id,
  enterpriseId,
  load,
  fill,
  bank,
  ...screen
}: PartyFormScreenProps<Rec, Reply, Sent> & Requesting<Fields, Sent, Filled>) {
  const form = useRef<FormHandle>(null!);
  const signatory = useSignatory(form);
  const suggestBranches = useBankBranches(form, bank);

  const fillIn = (record: Rec) => {
    const values = fill(record);
    if (!openedWith.has(form.current)) openedWith.set(form.current, values);
    return values;
  };
  const read = () => load(id!);

  return (
    <FormScreen<Fields, Rec, Reply, Sent, Filled>
      titleStyle={TITLES}
      saveTitle={id ? '保存' : '提交'}
      {...screen}
      form={form}
      id={id}
      load={id ? () => (enterpriseId ? loadWithRegistry(form, enterpriseId, read, fill) : read()) : undefined}
      fill={fillIn}
      confirm={() => confirmFormerData(form.current, openedWith.get(form.current))}
      onBlur={signatory.onBlur}
      onChangeListener={(field: string, value: unknown, popup: Partial<SuggestionPopup>) => {
        signatory.onChange(field, value, popup);
        suggestBranches(field, value, popup);
      }}
    />
  );
}

/** As narrow as the longest title allows, as the texts beside the titles are long. */
const TITLES = { width: px2dp(113), marginRight: px2dp(4) };
