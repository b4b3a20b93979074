import { isNil, mapValues, omitBy, pick, pickBy, uniq } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';
import { compareVersions } from '@/form/compareVersions';
import type { FormValues } from '@/form/fields';
import type { FormStore } from '@/form/FormStore';
import { askEither } from './ask';
import { useRequest } from './useRequest';

interface StoredRecordOptions<Rec> {
  load?: () => Promise<Rec>;
  /** What the form takes over of it. */
  fill: (record: Rec) => FormValues;
  /** What stands for a field without a title. */
  pageTitleOf: (field: string) => string | undefined;
  /** Opens the form anew. */
  reopen: () => void;
}

/** What a save has to know of the record that it goes over. */
export interface StoredRecord {
  /**
   * Optimistic locking: a form sends all of the record, which somebody else may have changed since it was opened. Its
   * fields hang together, so the user decides between the two versions, and nothing is made of both. False sends nothing.
   */
  confirmOverwrite: (isStillOnScreen: () => boolean) => Promise<boolean>;
  /** The record is now as it was sent. */
  markSaved: () => void;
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
  store: FormStore,
  { load, fill, pageTitleOf, reopen }: StoredRecordOptions<Rec>,
) {
  const loaded = useRequest(load);
  const { data: record } = loaded;
  const [fillIn] = useState(() => store.expectData());
  const known = useRef<Known>({ record: {} });
  const filled = useRef(fill);
  filled.current = fill;

  useLayoutEffect(() => {
    if (!record) return;
    known.current = { record: withoutMissing(filled.current(record)) };
    fillIn(known.current.record);
  }, [record, fillIn]);

  const namesOf = (fields: string[]) =>
    uniq(
      fields.flatMap(field => {
        const title = store.titleOf(field);
        return title === undefined ? [] : title || pageTitleOf(field) || '其他内容';
      }),
    );

  const confirmOverwrite = async (isStillOnScreen: () => boolean) => {
    if (!load) return true;
    const stored = await load();
    if (!isStillOnScreen()) return false;
    const values = withoutMissing(filled.current(stored));
    const { record: former, ...since } = known.current;
    const { changedElsewhere, unsaved } = compareVersions({
      ...since,
      stored: store.submittedOf(values),
      loaded: store.submittedOf(former),
      entered: store.getData(),
    });
    const changedByOthers = namesOf(changedElsewhere);
    if (changedByOthers.length > 0) {
      const wantsReload = await askReloadOrOverwrite(
        changedByOthers,
        namesOf(unsaved.filter(store.isChanged)),
      );
      // This save is over by then: nobody has left it.
      if (wantsReload) setTimeout(reopen);
      if (wantsReload !== false) return false;
    }
    // What nobody enters goes back as it is by now, unless it belongs to a version that is given up.
    const acceptsChange = (field: string) => changedByOthers.length === 0 || store.isEditedElsewhere(field);
    const emptied = mapValues(former, () => undefined);
    fillIn(pick({ ...emptied, ...values }, changedElsewhere.filter(acceptsChange)));
    const sentNow = pickBy(store.getData(), (_, field) => store.titleOf(field) !== undefined);
    known.current = { record: values, sent: sentNow };
    return true;
  };

  return { loaded, stored: { confirmOverwrite, markSaved: () => void (known.current.isReplaced = true) } };
}

/** What a record lacks keeps what its field begins with. */
const withoutMissing = (values: FormValues): FormValues => omitBy(values, isNil);

const askReloadOrOverwrite = (others: string[], own: string[]) =>
  askEither({
    title: '这份资料刚刚有变化',
    text: `您填写期间，以下内容已被更新：${others.join('、')}。直接保存会覆盖这些更新。`,
    tips: own.length
      ? `重新加载后，您在这里改过的内容需要重新填写：${own.join('、')}。`
      : '重新加载会显示最新内容。',
    confirm: '重新加载',
    cancel: '直接保存',
  });
