/** A file that the user picked or photographed. */
export interface DeviceFile {
  uri: string;
  name: string;
  /** The media type; empty when the device doesn't know it. */
  type: string;
  /** A browser hands over the file itself; phones read it from its address. */
  content?: Blob;
}
