import type { FileAttachment } from '../upload/UploadResult';

/** A picture field may hold a mere address; an entry without a record stands for none. */
export function attachmentsOf(held: unknown): FileAttachment[] {
  if (typeof held === 'string') return held ? [{ url: held }] : [];
  return Array.isArray(held) ? (held as (FileAttachment | null)[]).filter(file => file != null) : [];
}
