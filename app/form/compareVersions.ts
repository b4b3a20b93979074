import { isEqual, union } from 'es-toolkit';
import type { FormValues } from './fields';
import { isSameValue } from './isSameValue';

interface Versions {
  /** The record as the server has it now. */
  stored: FormValues;
  /** The record as the form last loaded it. */
  loaded: FormValues;
  /** What the form has sent since. If no response came, it may have been saved all the same. */
  sent?: FormValues;
  /** `sent` has been saved for certain. If the record is like `loaded` again, somebody else has changed it back. */
  isReplaced?: boolean;
  /** The form's current values. */
  entered: FormValues;
}

/** A three-way diff between the stored record, the form, and the version that the form was filled with. */
export function compareVersions({ stored, loaded, sent = loaded, isReplaced, entered }: Versions) {
  const isAsIn = (version: FormValues, field: string) =>
    isSameValue(stored[field], version[field], loaded[field]);
  const knownVersions = [...(isReplaced ? [] : [loaded]), sent, entered];
  const fields = union(Object.keys(stored), Object.keys(entered));
  return {
    /** Fields that somebody else has changed: their stored values are none that this form has ever had. */
    changedElsewhere: fields.filter(field => !knownVersions.some(version => isAsIn(version, field))),
    /** Fields whose current value in the form isn't stored. */
    unsaved: fields.filter(
      field =>
        ![loaded, sent].some(version => isEqual(entered[field], version[field]) && isAsIn(version, field)),
    ),
  };
}
