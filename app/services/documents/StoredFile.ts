/** A file on the server, as records hold it. */
export interface StoredFile {
  url?: string;
  fileName?: string;
  extension?: string;
}

export const isPdf = ({ extension, fileName = '' }: StoredFile): boolean =>
  (extension || fileName).toLowerCase().endsWith('pdf');
