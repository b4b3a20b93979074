import { basename, dirname } from 'node:path/posix';
import type { Answers } from './nativeModules';
import type { Network } from './Network';
import type { System } from './buildBundles';

const LIBRARY = '/var/mobile/Containers/Data/Application/1F0C/Library';

/** Each system's folders for downloaded files, and for files that were only viewed. */
export const FOLDERS = {
  android: {
    LegacyDownloadDir: '/storage/emulated/0/Download',
    LibraryDir: '',
    CacheDir: '/data/user/0/com.example.fieldconsole/cache',
  },
  ios: { LegacyDownloadDir: '', LibraryDir: LIBRARY, CacheDir: `${LIBRARY}/Caches` },
};

type Fetched = (
  error: string | null,
  how?: 'path',
  path?: string,
  info?: { status: number; headers: Record<string, string> },
) => void;

/** The simulated file system of a phone: contents by path. */
export class Files {
  private readonly contents = new Map<string, Uint8Array<ArrayBuffer>>();

  add(path: string, text: string): void {
    this.contents.set(path, new TextEncoder().encode(text));
  }

  get paths(): string[] {
    return [...this.contents.keys()];
  }

  read(uri: string): Uint8Array<ArrayBuffer> {
    const content = this.contents.get(uri.replace('file://', ''));
    if (!content) throw new Error(`There is no file ${uri}`);
    return content;
  }

  private folderClass() {
    const inside = (uri: string) => this.paths.filter(path => `file://${path}`.startsWith(`${uri}/`));
    const remove = (path: string) => this.contents.delete(path);
    return class {
      constructor(readonly uri: string) {}
      validatePath(): void {}
      get exists(): boolean {
        return inside(this.uri).length > 0;
      }
      delete(): void {
        inside(this.uri).forEach(remove);
      }
    };
  }

  /** Simulates the native side of the packages that download and manage files. */
  answers(system: System, network: Network): Answers {
    const fetchFile = async (path: string, url: string, headers: Record<string, string>, done: Fetched) => {
      const response = await network.fetch(url, { headers }).catch(() => undefined);
      if (!response) return done('Download interrupted.');
      this.contents.set(path, new Uint8Array(await response.arrayBuffer()));
      done(null, 'path', path, { status: response.status, headers: Object.fromEntries(response.headers) });
    };
    return {
      'FileSystem.cacheDirectory': `file://${FOLDERS[system].CacheDir}/`,
      'FileSystem.FileSystemDirectory': this.folderClass(),
      'ReactNativeBlobUtil.getConstants': () => FOLDERS[system],
      'ReactNativeBlobUtil.exists': (path: string, done: (exists: boolean, isFolder: boolean) => void) =>
        done(this.contents.has(path), false),
      'ReactNativeBlobUtil.ls': (folder: string) =>
        Promise.resolve(this.paths.filter(path => dirname(path) === folder).map(path => basename(path))),
      'ReactNativeBlobUtil.cp': (from: string, to: string, done: (error: null, isDone: boolean) => void) => {
        this.contents.set(to, this.read(from));
        done(null, true);
      },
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
