import { isNil, mapValues, omitBy, pick, pickBy, uniq } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';
import { compareVersions } from '@/form/compareVersions';
import type { FormValues } from '@/form/fields';
import type { HeldValues } from '@/form/FormStore';
import { askEither } from './ask';
import { useRequest } from './useRequest';

interface StoredRecordOptions<Rec> {
  load?: () => Promise<Rec>;
  /** What the form takes over of it. */
  fill: (record: Rec) => FormValues;
  /** What stands for a field without a title. */
  pageOf: (field: string) => string | undefined;
  /** Opens the form anew. */
  reopen: () => void;
}

/** What a save has to know of the record that it goes over. */
export interface StoredRecord {
  /**
   * Optimistic locking: a form sends all of the record, which somebody else may have changed since it was opened. Its
   * fields hang together, so the user decides between the two versions, and nothing is made of both. False sends nothing.
   */
  mayReplace: (isHere: () => boolean) => Promise<boolean>;
  /** The record is now as it was sent. */
  replaced: () => void;
}

/** What the form has heard of the record. */
interface Known {
  /** As it was loaded last. */
  record: FormValues;
  /** What was sent since, of all that the form asked for by then. Without an answer it may have arrived. */
  sent?: FormValues;
  isReplaced?: boolean;
}

/** Fills a form with the record that it is opened for, and knows what has become of that when it is saved. */
export function useStoredRecord<Rec extends object>(
  held: HeldValues,
  { load, fill, pageOf, reopen }: StoredRecordOptions<Rec>,
) {
  const loaded = useRequest(load);
  const { data: record } = loaded;
  const [fillIn] = useState(() => held.expectData());
  const known = useRef<Known>({ record: {} });
  const filled = useRef(fill);
  filled.current = fill;

  useLayoutEffect(() => {
    if (!record) return;
    known.current = { record: given(filled.current(record)) };
    fillIn(known.current.record);
  }, [record, fillIn]);

  const namesOf = (fields: string[]) =>
    uniq(
      fields.flatMap(field => {
        const title = held.titleOf(field);
        return title === undefined ? [] : title || pageOf(field) || '其他内容';
      }),
    );

  const mayReplace = async (isHere: () => boolean) => {
    if (!load) return true;
    const stored = await load();
    if (!isHere()) return false;
    const values = given(filled.current(stored));
    const { record: former, ...since } = known.current;
    const { news, unsaved } = compareVersions({
      ...since,
      present: held.submittedOf(values),
      before: held.submittedOf(former),
      own: held.getData(),
    });
    const others = namesOf(news);
    if (others.length > 0) {
      const reloads = await askWhich(others, namesOf(unsaved.filter(held.isChanged)));
      // This save is over by then: nobody has left it.
      if (reloads) setTimeout(reopen);
      if (reloads !== false) return false;
    }
    // What nobody enters goes back as it is by now, unless it belongs to a version that is given up.
    const mayComeIn = (field: string) => others.length === 0 || held.isSettledElsewhere(field);
    const emptied = mapValues(former, () => undefined);
    fillIn(pick({ ...emptied, ...values }, news.filter(mayComeIn)));
    const sentNow = pickBy(held.getData(), (_, field) => held.titleOf(field) !== undefined);
    known.current = { record: values, sent: sentNow };
    return true;
  };

  return { loaded, stored: { mayReplace, replaced: () => void (known.current.isReplaced = true) } };
}

/** What a record lacks keeps what its field begins with. */
const given = (values: FormValues): FormValues => omitBy(values, isNil);

const askWhich = (others: string[], own: string[]) =>
  askEither({
    title: '这份资料刚刚有变化',
    text: `您填写期间，以下内容已被更新：${others.join('、')}。直接保存会覆盖这些更新。`,
    tips: own.length
      ? `重新加载后，您在这里改过的内容需要重新填写：${own.join('、')}。`
      : '重新加载会显示最新内容。',
    confirm: '重新加载',
    cancel: '直接保存',
  });
