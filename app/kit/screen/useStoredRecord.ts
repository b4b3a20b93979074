import { isNil, mapValues, omitBy, pick, pickBy, uniq } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';
import { compareVersions } from '@/form/compareVersions';
import type { FormValues } from '@/form/fields';
import type { FormStore } from '@/form/FormStore';
import { askEither } from './ask';
import { useRequest } from './useRequest';

interface StoredRecordOptions<Rec> {
  load?: () => Promise<Rec>;
  /** Turns the record into the form's values. */
  fill: (record: Rec) => FormValues;
  /** The title of the page that a field is on, shown if the field has no title. */
  pageTitleOf: (field: string) => string | undefined;
  /** Opens the form again with the record as it is now. */
  reopen: () => void;
}

/** What a save needs to know about the stored record that it overwrites. */
export interface StoredRecord {
  /**
   * Optimistic locking: a form sends the whole record, which somebody else may have changed since it was opened. The
   * fields depend on each other, so the two versions aren't merged: the user chooses one. Returns false if nothing is
   * to be sent.
   */
  confirmOverwrite: (isStillOnScreen: () => boolean) => Promise<boolean>;
  /** Reports that the record was saved as it was sent. */
  markSaved: () => void;
}

/** What the form knows about the stored record. */
interface Known {
  /** The record's values when it was last loaded. */
  record: FormValues;
  /** What was sent since then, of the fields that users fill in. Without a response, it may have been saved or not. */
  sent?: FormValues;
  isReplaced?: boolean;
}

/** Fills a form with the stored record, and checks for other people's changes when the form is saved. */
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
      // Reopens after this save has ended. Otherwise it would seem that the user had left during the save.
      if (wantsReload) setTimeout(reopen);
      if (wantsReload !== false) return false;
    }
    // Fields that the user can't fill in are sent back with their current values. If the user overwrites somebody's
    // changes, this only applies to fields that are `editedElsewhere`.
    const acceptsChange = (field: string) => changedByOthers.length === 0 || store.isEditedElsewhere(field);
    const emptied = mapValues(former, () => undefined);
    fillIn(pick({ ...emptied, ...values }, changedElsewhere.filter(acceptsChange)));
    const sentNow = pickBy(store.getData(), (_, field) => store.titleOf(field) !== undefined);
    known.current = { record: values, sent: sentNow };
    return true;
  };

  return { loaded, stored: { confirmOverwrite, markSaved: () => void (known.current.isReplaced = true) } };
}

/** Fields that the record lacks keep their default values. */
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
