import { isNil, omitBy, uniq } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';
import type { FormValues } from '@/form/fields';
import type { HeldValues } from '@/form/HeldValues';
import { askEither } from './ask';
import { useRequest } from './useRequest';

interface StoredRecordOptions<Rec> {
  load?: () => Promise<Rec>;
  /** What the form takes over of it. */
  fill: (record: Rec) => FormValues;
  /** What stands for a field without a title. */
  pageOf: (field: string) => string | undefined;
}

/** What a save has to know of the record that it goes over. */
export interface StoredRecord {
  /**
   * A form sends all of the record, which somebody else may have changed since it was opened. The user decides: false
   * has brought in what is new, to be looked at first.
   */
  mayReplace: () => Promise<boolean>;
  /** The record is now as the form has it. */
  replaced: () => void;
}

/** Fills a form with the record that it is opened for, and knows what has become of that when it is saved. */
export function useStoredRecord<Rec extends object>(
  held: HeldValues,
  { load, fill, pageOf }: StoredRecordOptions<Rec>,
) {
  const loaded = useRequest(load);
  const { data: record, setData: setRecord } = loaded;
  const [fillIn] = useState(() => held.expectData());
  /** What the record said when the form last heard of it. */
  const known = useRef<FormValues>(undefined);
  const filled = useRef(fill);
  filled.current = fill;

  useLayoutEffect(() => {
    if (!record) return;
    known.current = given(filled.current(record));
    fillIn(known.current);
  }, [record, fillIn]);

  const mayReplace = async () => {
    if (!load) return true;
    const present = await load();
    const values = given(filled.current(present));
    const changed = held.outdated(known.current ?? values, values);
    const bringIn = (fields: string[]) =>
      fillIn(Object.fromEntries(fields.map(field => [field, values[field]])));

    // Nobody has entered what the form doesn't ask for: it goes back as it is by now.
    bringIn(changed.filter(field => held.titleOf(field) === undefined));
    const names = changed.flatMap(field => {
      const title = held.titleOf(field);
      return title === undefined ? [] : title || pageOf(field) || '其他内容';
    });
    const isWanted = names.length === 0 ? false : await askToRenew(uniq(names));
    if (isWanted === undefined) return false;
    if (isWanted) {
      bringIn(changed);
      setRecord(present);
      $toast('表单已更新，请核对后再保存');
      return false;
    }
    known.current = values;
    return true;
  };

  return { loaded, stored: { mayReplace, replaced: () => void (known.current = undefined) } };
}

/** What a record lacks keeps what its field begins with. */
const given = (values: FormValues): FormValues => omitBy(values, isNil);

const askToRenew = (names: string[]) =>
  askEither({
    title: '这份资料刚刚有变化',
    text: `您填写期间，以下内容已被更新：${names.join('、')}。直接保存会覆盖这些更新。`,
    tips: '更新表单时，您改过的内容会保留。',
    confirm: '更新表单',
    cancel: '直接保存',
  });
