declare module '@/api/Calls' {
  interface Calls {
    'common.upload': (file: FormData) => Omit<UploadResult, 'sourceURL'>;
  }
}

/** The server's record of a stored file. */
export interface UploadResult {
  id: string;
  url: string;
  urlPath?: string;
  fileName: string;
  /** The file's extension. */
  fileType: string;
  /** The file's URI on this phone. */
  sourceURL: string;
}
