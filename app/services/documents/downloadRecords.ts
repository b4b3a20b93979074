import { observable, runInAction } from 'mobx';
import { download } from '@/platform/download';
import { StorageUtil } from '../phone/StorageUtil';
import type { DownloadRequest } from './DownloadFile';
import { fileNameOf } from './fileName';
import { viewFile } from './viewFile';

export const DOWNLOAD_STATUS = { error: 0, complete: 1, downloading: 2, waiting: 3 } as const;

/** The key under which the list is stored. */
export const STORAGE_MARK = 'downloadFile';

export interface DownloadRecord {
  /** The address of the file, for a retry. */
  url?: string;
  fileName: string;
  status: (typeof DOWNLOAD_STATUS)[keyof typeof DOWNLOAD_STATUS];
  /** In bytes; 0 until the server has reported it. */
  size: number;
  /** The id of the transfer while it runs, otherwise null. */
  jobId: number | null;
  /** The folder of a finished file, with a "/" at its end, or the address of the file itself. */
  storageUri: string;
  progress: number;
}

/** The downloads of this phone, oldest first. */
export const downloadRecords = observable.array<DownloadRecord>();

const jobs = new Map<number, AbortController>();
let lastJob = 0;
let loading: Promise<void> | undefined;

const { error, complete, downloading, waiting } = DOWNLOAD_STATUS;

/** After a restart, unfinished downloads have failed, and files that a browser held in memory are gone. */
const settled = (records: DownloadRecord[]): DownloadRecord[] =>
  records
    .filter(({ storageUri }) => !storageUri.startsWith('blob:'))
    .map(record => (record.status === complete ? record : { ...record, status: error, jobId: null }));

function change(action: () => void): void {
  runInAction(action);
  StorageUtil.setItem(STORAGE_MARK, downloadRecords);
}

/** Loads the stored list, once per run of the app. */
export function loadDownloads(): Promise<void> {
  loading ??= StorageUtil.getItem<DownloadRecord[]>(STORAGE_MARK).then(records =>
    runInAction(() => void downloadRecords.unshift(...settled(records ?? []))),
  );
  return loading;
}

/** Downloads a file and adds it to the list. Continues when the screen is closed. */
export async function startDownload({ url = '', fileName }: DownloadRequest): Promise<void> {
  // If the list were saved before it's loaded, the downloads of earlier runs would be lost.
  await loadDownloads();
  const name = fileNameOf(fileName, url);
  const jobId = ++lastJob;
  const job = new AbortController();
  jobs.set(jobId, job);
  change(() =>
    downloadRecords.push({
      url,
      fileName: name,
      status: waiting,
      size: 0,
      jobId,
      storageUri: '',
      progress: 0,
    }),
  );
  const report = (update: Partial<DownloadRecord>) => {
    const record = downloadRecords.find(one => one.jobId === jobId);
    if (record) change(() => Object.assign(record, update));
  };

  try {
    const path = await download({
      url,
      fileName: name,
      signal: job.signal,
      onProgress: (share, size) =>
        report({ status: downloading, progress: Math.round(share * 100) / 100, size }),
    });
    const storageUri = path.endsWith(`/${name}`) ? path.slice(0, -name.length) : path;
    report({ status: complete, progress: 1, storageUri, jobId: null });
  } catch (failure) {
    $warn('[Download]', (failure as Error).message);
    report({ status: error, jobId: null });
  } finally {
    jobs.delete(jobId);
  }
}

/** Removes a download from the list, and cancels it if it's still running. A finished file isn't deleted. */
export function removeDownload(record: DownloadRecord): void {
  if (record.jobId !== null) jobs.get(record.jobId)?.abort();
  change(() => downloadRecords.remove(record));
}

export function retryDownload(record: DownloadRecord): void {
  removeDownload(record);
  void startDownload(record);
}

export const openDownload = ({ storageUri, fileName }: DownloadRecord): void =>
  viewFile(storageUri.endsWith('/') ? storageUri + fileName : storageUri);

/** 2048 → 2.0k */
export function sizeText(bytes?: number): string {
  if (!bytes) return '-';
  const kilobytes = bytes / 1024;
  return kilobytes > 999 ? `${(kilobytes / 1024).toFixed(1)}M` : `${kilobytes.toFixed(1)}k`;
}
