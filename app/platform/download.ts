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
  /** Ends the transfer, which fails then. */
  signal?: AbortSignal;
}

/** Contracts don't go into an iPhone's backups. On Android nothing of the app does. */
async function keepFromBackups(path: string): Promise<void> {
  if (Platform.OS !== 'ios') return;
  const address = path.split('/').map(encodeURIComponent).join('/');
  await ReactNativeBlobUtil.ios
    .excludeFromBackupKey(address)
    .catch(error => $warn('[Download] in backups', error));
}

/** The names of files that are on their way. They may not be there yet, but their places are taken. */
const reservedNames = new Set<string>();

/** Puts a file into the phone's download folder. Resolves with its place; rejects with the text to show. */
export async function download({ url, fileName, headers, onProgress, signal }: Download): Promise<string> {
  const { fs } = ReactNativeBlobUtil;
  const folder = Platform.OS === 'ios' ? fs.dirs.LibraryDir : fs.dirs.LegacyDownloadDir;
  const name = await unusedFileName(fileName, async one => {
    if ((await fs.exists(`${folder}/${one}`)) || reservedNames.has(one)) return true;
    reservedNames.add(one);
    return false;
  });
  const path = `${folder}/${name}`;
  /** What has arrived of a file that will not come is no file. */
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
