import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';

/** Refuses data that names a file which was never uploaded, however deep it stands. */
export function requireUploads(model: Model, data: unknown): void {
  if (typeof data !== 'object' || !data) return;
  for (const [field, value] of Object.entries(data)) {
    const isUnknown = /fileId$/i.test(field) && typeof value === 'string' && value && !model.files.has(value);
    if (isUnknown) refuse('文件不存在，请重新上传');
    requireUploads(model, value);
  }
}
