import { limitAsync } from 'es-toolkit';
import { api } from '@/api/api';
import type { ApiError } from '@/api/ApiError';
import type { DeviceFile } from '@/platform/DeviceFile';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';
import { uploadForm } from './uploadForm';
import type { UploadResult } from './UploadResult';

const TIMEOUT = 60_000;

/** Uploads that are done or in progress. If one of several files fails, a retry only sends the missing ones. */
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
 * Uploads two files at a time: if all shared a slow connection, they would all time out. After a failure, no further
 * upload starts until the user retries.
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
  // If the server refuses without a reason, `originMessage` is empty.
  return (originMessage !== '' && message) || '服务器开小差，请稍后再试~！';
}

/**
 * Uploads files behind the loading overlay, and returns the results in the same order. It also shows the error if an
 * upload fails, so callers only have to keep their values as they are. `signal` is aborted when the user leaves the
 * form: the overlay is then hidden, and no error is shown.
 */
export async function uploadFiles(
  files: readonly DeviceFile[],
  strategy = 'PRIVATELY',
  loading?: LoadingOptions,
  signal?: AbortSignal,
): Promise<UploadResult[]> {
  // Phones take some time to prepare large pictures. The user may have left the form by now.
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
