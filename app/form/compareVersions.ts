import { isEqual, union } from 'es-toolkit';
import type { FormValues } from './fields';
import { isSameValue } from './isSameValue';

interface Versions {
  /** What the record says now. */
  present: FormValues;
  /** What it said when the form last heard of it. */
  before: FormValues;
  /** What was sent since. Without an answer it may have arrived. */
  sent?: FormValues;
  /** It has, so the record says no longer what it said before. */
  isReplaced?: boolean;
  /** What the form holds. */
  own: FormValues;
}

/** A three-way diff: finds the fields in which a record and its form have gone apart. */
export function compareVersions({ present, before, sent = before, isReplaced, own }: Versions) {
  const isAsIn = (version: FormValues, field: string) =>
    isSameValue(present[field], version[field], before[field]);
  const heard = [...(isReplaced ? [] : [before]), sent, own];
  const fields = union(Object.keys(present), Object.keys(own));
  return {
    /** The record says what neither it nor the form has said before: that is somebody else's. */
    news: fields.filter(field => !heard.some(version => isAsIn(version, field))),
    /** The record doesn't have what the form holds. */
    unsaved: fields.filter(
      field => ![before, sent].some(version => isEqual(own[field], version[field]) && isAsIn(version, field)),
    ),
  };
}
