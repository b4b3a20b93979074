import { isEqual, union } from 'es-toolkit';
import type { FormValues } from './fields';
import { isSameValue } from './isSameValue';

interface Versions {
  /** What the record says now. */
  stored: FormValues;
  /** What it said when the form last heard of it. */
  loaded: FormValues;
  /** What was sent since. Without an answer it may have arrived. */
  sent?: FormValues;
  /** It has, so the record says no longer what it said before. */
  isReplaced?: boolean;
  /** What the form holds. */
  entered: FormValues;
}

/** A three-way diff: finds the fields in which a record and its form have gone apart. */
export function compareVersions({ stored, loaded, sent = loaded, isReplaced, entered }: Versions) {
  const isAsIn = (version: FormValues, field: string) =>
    isSameValue(stored[field], version[field], loaded[field]);
  const knownVersions = [...(isReplaced ? [] : [loaded]), sent, entered];
  const fields = union(Object.keys(stored), Object.keys(entered));
  return {
    /** The record says what neither it nor the form has said before: that is somebody else's. */
    changedElsewhere: fields.filter(field => !knownVersions.some(version => isAsIn(version, field))),
    /** The record doesn't have what the form holds. */
    unsaved: fields.filter(
      field =>
        ![loaded, sent].some(version => isEqual(entered[field], version[field]) && isAsIn(version, field)),
    ),
  };
}
