export interface StoredFile {
  name: string;
  type: string;
  content: Blob;
}
