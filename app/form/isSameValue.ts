import { isPlainObject, union } from 'es-toolkit';
import { isSameFile } from './attachments/FileAttachment';
import { endOf } from './choosers/path';

type Held = Record<string, unknown>;

const isNothing = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === '' ||
  (Array.isArray(value) ? value.length === 0 : isPlainObject(value) && Object.values(value).every(isNothing));

/** A number is a text where it was typed, or where the server says so: "45.00" is 45. Addresses are signed anew each time. */
function plain(value: unknown): unknown {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  const text = String(value).trim();
  if (/^-?\d+\.\d+$/.test(text)) return text.replace(/\.?0+$/, '');
  return /^https?:/.test(text) ? text.split('?')[0] : text;
}

/** Says when the rest was saved, or what the server calls a value that stands beside it. */
const isRemark = (key: string, among: object) =>
  key === 'updateTime' || key.endsWith('Desc') || (key === 'label' && 'value' in among);

/**
 * Whether a record says what a form holds. A form may know more of a choice than records keep, and the server gives ids to
 * what is new; so it depends on what the record said `before`, too.
 */
export function isSameValue(stored: unknown, held: unknown, before?: unknown): boolean {
  if (isNothing(stored) || isNothing(held)) return isNothing(stored) && isNothing(held);
  if (Array.isArray(stored) && Array.isArray(held)) {
    const former = Array.isArray(before) ? before : [];
    return (
      stored.length === held.length &&
      stored.every((item, index) => isSameValue(item, held[index], former[index]))
    );
  }
  if (!isPlainObject(stored) || !isPlainObject(held)) return plain(stored) === plain(endOf(held));
  const file = isSameFile(stored, held);
  // Without an id of its own it may be anything that has a picture.
  if (file === false || (file && 'fileId' in stored)) return file;
  // Another line may have stood there.
  const former = isPlainObject(before) && before.id === held.id ? (before as Held) : undefined;
  return union(Object.keys(stored), Object.keys(former ?? {})).every(key => {
    const isGiven = isNothing(held[key]) && (key === 'id' || !former);
    return isRemark(key, stored) || isGiven || isSameValue(stored[key], held[key], former?.[key]);
  });
}
