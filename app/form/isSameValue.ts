import { isPlainObject, union } from 'es-toolkit';
import { isSameFile } from './attachments/FileAttachment';
import { endOf } from './choosers/path';

type Values = Record<string, unknown>;

const isBlank = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === '' ||
  (Array.isArray(value) ? value.length === 0 : isPlainObject(value) && Object.values(value).every(isBlank));

/** A number is a text where it was typed, or where the server says so: "45.00" is 45. Addresses are signed anew each time. */
function toComparable(value: unknown): unknown {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  const text = String(value).trim();
  if (/^-?\d+\.\d+$/.test(text)) return text.replace(/\.?0+$/, '');
  return /^https?:/.test(text) ? text.split('?')[0] : text;
}

/** Says when the rest was saved, or what the server calls a value that stands beside it. */
const isIgnoredField = (key: string, among: object) =>
  key === 'updateTime' || key.endsWith('Desc') || (key === 'label' && 'value' in among);

/**
 * Whether a record says what a form holds. A form may know more of a choice than records keep, and the server gives ids to
 * what is new; so it depends on what the record said `before`, too.
 */
export function isSameValue(stored: unknown, own: unknown, before?: unknown): boolean {
  if (isBlank(stored) || isBlank(own)) return isBlank(stored) && isBlank(own);
  if (Array.isArray(stored) && Array.isArray(own)) {
    const former = Array.isArray(before) ? before : [];
    return (
      stored.length === own.length &&
      stored.every((item, index) => isSameValue(item, own[index], former[index]))
    );
  }
  if (!isPlainObject(stored) || !isPlainObject(own)) return toComparable(stored) === toComparable(endOf(own));
  const file = isSameFile(stored, own);
  // Without an id of its own it may be anything that has a picture.
  if (file === false || (file && 'fileId' in stored)) return file;
  // Another line may have stood there.
  const former = isPlainObject(before) && before.id === own.id ? (before as Values) : undefined;
  return union(Object.keys(stored), Object.keys(former ?? {})).every(key => {
    const isGiven = isBlank(own[key]) && (key === 'id' || !former);
    return isIgnoredField(key, stored) || isGiven || isSameValue(stored[key], own[key], former?.[key]);
  });
}
