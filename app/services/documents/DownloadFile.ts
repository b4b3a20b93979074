import { once } from 'es-toolkit';
import { observable, runInAction, when } from 'mobx';
import { requestAuth } from '@/api/requestAuth';
import { messageOf } from '@/api/messageOf';
import { BASE_URL } from '@/config/env';
import { download } from '@/platform/download';
import { userStore } from '@/stores/userStore';
import { appShell } from '../appShell';
import { checkPermission, PERMISSION } from '../phone/checkPermission';
import { isAdminPage } from '../webPages/isAdminPage';
import { originOf, normalizeAddress } from '../webPages/pageAddress';
import { downloadAddress } from './documentAddress';
import { fileNameOf } from './fileName';
import { viewFile } from './viewFile';

export interface DownloadRequest {
  url?: string;
  fileName?: string;
}

/** Called with the path and the name of the file once it is downloaded. */
type Done = (path: string, fileName: string) => void;

/** The downloads in progress: the downloaded share (0 to 1) of each requested address. */
export const downloads = observable.map<string, number>();

/** A signal that cancels a download when its user signs out: the next user mustn't get the file. */
function untilLoginEnds() {
  const job = new AbortController();
  const { authorization } = userStore;
  const stop = when(
    () => userStore.authorization !== authorization,
    () => job.abort(),
  );
  return { signal: job.signal, stop };
}

/**
 * Asks whether to open the file, which was requested on `screen`. If the user is elsewhere by now, the question says so:
 * they would take it for a file of the record in front, and might send it to the wrong customer.
 */
async function offerToOpen(path: string, name: string, screen?: string): Promise<void> {
  const isInFront = appShell.topScreenId() === screen;
  const question = isInFront ? '是否查看文件？' : `这是此前在其他页面下载的“${name}”，是否查看？`;
  if ((await $alert('下载完成', question, ['打开', '取消'])) === '打开') viewFile(path);
}

/** Downloads and saves a file. `address` is the request's `url` in the form that the server expects. */
async function downloadAndSave(
  { url = '', fileName }: DownloadRequest,
  address: string,
  headers: Record<string, string>,
  done?: Done,
): Promise<void> {
  if (downloads.has(url)) return;
  const report = (share: number) => runInAction(() => downloads.set(url, share));
  // At the top, as small files are downloaded before the toast is gone, and then a dialog opens in the middle.
  const showStarted = once(() => $toastTop('开始下载'));
  const name = fileNameOf(fileName, url);
  const screen = appShell.topScreenId();

  const { signal, stop } = untilLoginEnds();
  report(0);
  $toastTop('准备下载');
  const mayStore = await checkPermission(PERMISSION.WRITE_EXTERNAL_STORAGE);
  try {
    if (signal.aborted) return;
    const onProgress = (share: number) => {
      showStarted();
      report(share);
    };
    const path = await download({ url: address, fileName: name, headers, onProgress, signal });
    if (signal.aborted) return;
    void offerToOpen(path, name, screen);
    done?.(path, name);
  } catch (error) {
    if (signal.aborted) return;
    $toast(messageOf(error));
    // Newer phones don't need this permission, so its refusal only matters if the download has failed.
    if (!mayStore) {
      void $alert('读写存储权限没打开', '请在手机的"设置-应用-应用权限"选项中，允许读写存储权限');
    }
  } finally {
    stop();
    runInAction(() => downloads.delete(url));
  }
}

/** Downloads a document to the phone and offers to open it. Continues when the screen is closed. */
export const DownloadFile = (request: DownloadRequest, done?: Done): void =>
  void downloadAndSave(request, downloadAddress(request.url ?? ''), {}, done);

/**
 * Like DownloadFile, for files that require a login. The login is only sent to the gateway and the admin web site,
 * never to other hosts.
 */
export function DownloadExcelFile(request: DownloadRequest, done?: Done): void {
  const address = normalizeAddress(request.url ?? '');
  const isOurs = isAdminPage(address) || originOf(address) === originOf(BASE_URL);
  void downloadAndSave(request, address, isOurs ? { Authorization: requestAuth.authorization() } : {}, done);
}
