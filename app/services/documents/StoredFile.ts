/** A file on the server, as records hold it. */
export interface StoredFile {
  url?: string;
  fileName?: string;
  extension?: string;
}
