import type { Answers } from './nativeModules';
import type { Network } from './Network';
import type { System } from './buildBundles';

/** The folders of each system that downloads go to. */
const FOLDERS = {
  android: { LegacyDownloadDir: '/storage/emulated/0/Download', LibraryDir: '' },
  ios: { LegacyDownloadDir: '', LibraryDir: '/var/mobile/Containers/Data/Application/1F0C/Library' },
};

type Fetched = (
  error: string | null,
  how?: 'path',
  path?: string,
  info?: { status: number; headers: Record<string, string> },
) => void;

/** The files of one phone, by their paths. */
export class Files {
  private readonly contents = new Map<string, Uint8Array<ArrayBuffer>>();

  add(path: string, text: string): void {
    this.contents.set(path, new TextEncoder().encode(text));
  }

  read(uri: string): Uint8Array<ArrayBuffer> {
    const content = this.contents.get(uri.replace('file://', ''));
    if (!content) throw new Error(`There is no file ${uri}`);
    return content;
  }

  /** The package that downloads and looks after files. */
  answers(system: System, network: Network): Answers {
    const fetchFile = async (path: string, url: string, headers: Record<string, string>, done: Fetched) => {
      const response = await network.fetch(url, { headers }).catch(() => undefined);
      if (!response) return done('Download interrupted.');
      this.contents.set(path, new Uint8Array(await response.arrayBuffer()));
      done(null, 'path', path, { status: response.status, headers: Object.fromEntries(response.headers) });
    };
    return {
      'ReactNativeBlobUtil.getConstants': () => FOLDERS[system],
      'ReactNativeBlobUtil.exists': (path: string, done: (exists: boolean, isFolder: boolean) => void) =>
        done(this.contents.has(path), false),
      'ReactNativeBlobUtil.unlink': (path: string, done: (error: string | null) => void) =>
        done(this.contents.delete(path) ? null : `failed to unlink file or path at ${path}`),
      'ReactNativeBlobUtil.readFile': (path: string, encoding: 'utf8' | 'base64') =>
        Promise.resolve(Buffer.from(this.read(path)).toString(encoding)),
      'ReactNativeBlobUtil.fetchBlob': (
        { path }: { path: string },
        _task: string,
        _method: string,
        url: string,
        headers: Record<string, string>,
        _body: unknown,
        done: Fetched,
      ) => network.track(fetchFile(path, url, headers, done)),
    };
  }
}
