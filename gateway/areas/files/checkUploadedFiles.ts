import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';

/**
 * Looks through what was sent for files, however deep they stand. Refuses one that was never uploaded, and forgets where
 * the others lie on the phone that sent them, as that means nothing to any other.
 */
export function checkUploadedFiles(model: Model, data: unknown): void {
  if (typeof data !== 'object' || !data) return;
  if ('sourceURL' in data) delete data.sourceURL;
  for (const [field, value] of Object.entries(data)) {
    const isUnknown = /fileId$/i.test(field) && typeof value === 'string' && value && !model.files.has(value);
    if (isUnknown) refuse('文件不存在，请重新上传');
    checkUploadedFiles(model, value);
  }
}
