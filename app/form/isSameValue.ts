import { isPlainObject, union } from 'es-toolkit';
import { endOf } from '@/services/trees/path';
import { isSameFile } from './attachments/FileAttachment';

type Values = Record<string, unknown>;

export const isBlank = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === '' ||
  (Array.isArray(value) ? value.length === 0 : isPlainObject(value) && Object.values(value).every(isBlank));

/**
 * Makes values comparable. Numbers may be texts, from an input or from the server: "45.00" is 45. The query of a URL is
 * dropped, as it contains a signature that changes with each response.
 */
function toComparable(value: unknown): unknown {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  const text = String(value).trim();
  if (/^-?\d+\.\d+$/.test(text)) return text.replace(/\.?0+$/, '');
  return /^https?:/.test(text) ? text.split('?')[0] : text;
}

/** Fields that don't count: the time of the last save, and the text that is stored beside a code. */
const isIgnoredField = (key: string, among: object) =>
  key === 'updateTime' || key.endsWith('Desc') || (key === 'label' && 'value' in among);

/**
 * Whether a stored value equals the one in a form. Fields that only the form has are ignored, and so are those that the
 * server adds to new entries, such as an id. `before` is the value that the form has loaded, which shows what is new.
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
  // Without a `fileId`, it may be any entry that has a picture. Its other fields have to be compared, too.
  if (file === false || (file && 'fileId' in stored)) return file;
  // A different entry may have been at this index before.
  const former = isPlainObject(before) && before.id === own.id ? (before as Values) : undefined;
  return union(Object.keys(stored), Object.keys(former ?? {})).every(key => {
    const isGiven = isBlank(own[key]) && (key === 'id' || !former);
    return isIgnoredField(key, stored) || isGiven || isSameValue(stored[key], own[key], former?.[key]);
  });
}
