import { limitAsync } from 'es-toolkit';
import { api } from '@/api/api';
import type { ApiError } from '@/api/ApiError';
import type { DeviceFile } from '@/platform/DeviceFile';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';
import { uploadForm } from './uploadForm';
import type { UploadResult } from './UploadResult';

const TIMEOUT = 60_000;

/** Files on their way or arrived: when one of several fails, trying again sends only what is missing. */
const uploads = new WeakMap<DeviceFile, Promise<UploadResult>>();

async function send(file: DeviceFile, strategy: string): Promise<UploadResult> {
  const result = await api.common.upload(uploadForm(file, strategy), { timeout: TIMEOUT });
  const hasScheme = /^[a-z]+:/i.test(file.uri);
  return { ...result, sourceURL: hasScheme ? file.uri : `file://${file.uri}` };
}

function sendOnce(file: DeviceFile, strategy: string): Promise<UploadResult> {
  const known = uploads.get(file);
  if (known) return known;
  const result = send(file, strategy);
  uploads.set(file, result);
  result.catch(() => uploads.delete(file));
  return result;
}

/**
 * Two at a time: all at once would share a slow line until the time of each is over. After a failure no other begins; the
 * next try does that.
 */
function sendInTurn(
  files: readonly DeviceFile[],
  strategy: string,
  signal?: AbortSignal,
): Promise<UploadResult[]> {
  let failure: Error | undefined;
  const sendNext = limitAsync(async (file: DeviceFile) => {
    if (failure) throw failure;
    if (signal?.aborted) throw new Error('Nobody waits for it any more.');
    return sendOnce(file, strategy).catch((error: Error) => {
      failure = error;
      throw error;
    });
  }, 2);
  return Promise.all(files.map(sendNext));
}

function reason(failure: unknown): string {
  const { message, originMessage } = failure as Partial<ApiError>;
  if (originMessage?.startsWith('timeout')) return '当前网速太慢了，请稍后再重试下吧';
  // A refusal that gives no reason has an empty one underneath.
  return (originMessage !== '' && message) || '服务器开小差，请稍后再试~！';
}

/**
 * Stores files on the server under the loading overlay. Resolves in their order once all have arrived; a failure is
 * shown here, so callers only have to leave their values alone. Whoever has `left` is neither held up nor told.
 */
export async function uploadFiles(
  files: readonly DeviceFile[],
  strategy = 'PRIVATELY',
  loading?: LoadingOptions,
  signal?: AbortSignal,
): Promise<UploadResult[]> {
  // A phone takes its time to make large pictures ready: their form may be gone by now.
  if (!signal?.aborted) showLoading(loading);
  signal?.addEventListener('abort', hideLoading);
  try {
    return await sendInTurn(files, strategy, signal);
  } catch (failure) {
    if (!signal?.aborted) $toast(`上传失败：${reason(failure)}`);
    throw failure;
  } finally {
    signal?.removeEventListener('abort', hideLoading);
    if (!signal?.aborted) hideLoading();
  }
}
