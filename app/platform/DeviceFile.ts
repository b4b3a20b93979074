/** A file that the user picked or photographed. */
export interface DeviceFile {
  uri: string;
  name: string;
  /** The media type; empty when the device doesn't know it. */
  type: string;
  /** The content of the file, in browsers only. Phones read it from `uri`. */
  content?: Blob;
}
