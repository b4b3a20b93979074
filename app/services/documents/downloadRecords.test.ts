import { StorageUtil } from '../phone/StorageUtil';
import {
  DOWNLOAD_STATUS,
  type DownloadRecord,
  downloadRecords,
  loadDownloads,
  removeDownload,
  sizeText,
  startDownload,
  STORAGE_MARK,
} from './downloadRecords';

const { error, complete, downloading, waiting } = DOWNLOAD_STATUS;

const record = (fields: Partial<DownloadRecord>): DownloadRecord => ({
  fileName: 'a.pdf',
  status: complete,
  size: 10,
  jobId: null,
  storageUri: '/sdcard/Download/',
  progress: 1,
  ...fields,
});

const states = () => downloadRecords.map(({ fileName, status }) => [fileName, status]);
const stored = async () =>
  (await StorageUtil.getItem<DownloadRecord[]>(STORAGE_MARK))?.map(({ status }) => status);

const begun = () => new Promise(resolve => setImmediate(resolve));

test('marks interrupted downloads as failed, including those of an earlier run of the app', async () => {
  StorageUtil.setItem(STORAGE_MARK, [
    record({}),
    record({ fileName: 'b.pdf', status: downloading, jobId: 1 }),
  ]);
  await loadDownloads();
  expect(states()).toEqual([
    ['a.pdf', complete],
    ['b.pdf', error],
  ]);

  let breakOff = () => {};
  const signals: AbortSignal[] = [];
  globalThis.fetch = (_url, init) => {
    signals.push(init!.signal!);
    return new Promise((_resolve, reject) => (breakOff = () => reject(new TypeError('Failed to fetch'))));
  };
  const lost = startDownload({ url: 'https://a.b/c.pdf', fileName: '../c.pdf' });
  await begun();
  expect(states().at(-1)).toEqual(['c.pdf', waiting]);
  breakOff();
  await lost;
  expect(await stored()).toEqual([complete, error, error]);

  const ended = startDownload({ url: 'https://a.b/d.pdf' });
  await begun();
  removeDownload(downloadRecords.at(-1)!);
  expect(signals.map(({ aborted }) => aborted)).toEqual([false, true]);
  breakOff();
  await ended;
  expect(await stored()).toEqual([complete, error, error]);
});

test('shows sizes in k and M', () => {
  expect([undefined, 0, 1023, 2048, 999 * 1024, 1024 * 1024].map(sizeText)).toEqual([
    '-',
    '-',
    '1.0k',
    '2.0k',
    '999.0k',
    '1.0M',
  ]);
});
