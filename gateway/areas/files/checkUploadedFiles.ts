import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';

/**
 * Checks all files in a request's data, at any depth. Refuses files that were never uploaded. Deletes `sourceURL`, the
 * path on the sender's phone, as it means nothing to other phones.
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
