import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { unusedFileName } from './unusedFileName';
import { refusedFile } from './refusedFile';

export interface Download {
  url: string;
  fileName: string;
  headers?: Record<string, string>;
  /**
   * Called when the transfer begins and about twice a second: the share that has arrived, 0 to 1, and the size of the
   * file, as far as it is known.
   */
  onProgress?: (share: number, size: number) => void;
  /** Cancels the transfer, so that the download fails. */
  signal?: AbortSignal;
}

/** Excludes a file from iPhone backups, as it may be a contract. On Android, nothing of the app is backed up. */
async function keepFromBackups(path: string): Promise<void> {
  if (Platform.OS !== 'ios') return;
  const address = path.split('/').map(encodeURIComponent).join('/');
  await ReactNativeBlobUtil.ios
    .excludeFromBackupKey(address)
    .catch(error => $warn('[Download] in backups', error));
}

/** The names of files that are being downloaded. They may not exist yet, but can't be used for other files. */
const reservedNames = new Set<string>();

/** Downloads a file into the phone's download folder. Resolves with its path, or rejects with the text to show. */
export async function download({ url, fileName, headers, onProgress, signal }: Download): Promise<string> {
  const { fs } = ReactNativeBlobUtil;
  const folder = Platform.OS === 'ios' ? fs.dirs.LibraryDir : fs.dirs.LegacyDownloadDir;
  const name = await unusedFileName(fileName, async one => {
    if ((await fs.exists(`${folder}/${one}`)) || reservedNames.has(one)) return true;
    reservedNames.add(one);
    return false;
  });
  const path = `${folder}/${name}`;
  /** Deletes an incomplete file, or a refusal that was saved in its place. */
  const discard = () => fs.unlink(path).catch(() => undefined);

  const transfer = ReactNativeBlobUtil.config({ path }).fetch('GET', url, headers);
  void transfer.progress({ interval: 500 }, (received, total) =>
    onProgress?.(total > 0 ? received / total : 0, Math.max(received, total)),
  );
  signal?.addEventListener('abort', () => void transfer.cancel());
  const response = await transfer
    .catch(async () => {
      await discard();
      throw new Error('网络连接错误！');
    })
    .finally(() => reservedNames.delete(name));

  const { status, headers: answered } = response.info() as {
    status: number;
    headers: Record<string, string>;
  };
  const [, type = ''] = Object.entries(answered).find(([name]) => /^content-type$/i.test(name)) ?? [];
  const refusal = await refusedFile(status, type, () => fs.readFile(path, 'utf8') as Promise<string>);
  if (refusal === undefined) {
    await keepFromBackups(path);
    return path;
  }
  await discard();
  throw new Error(refusal);
}
