import { getDocumentAsync } from 'expo-document-picker';

export interface DeviceFile {
  uri: string;
  name: string;
  /** The media type; empty when the device doesn't know it. */
  type: string;
}

/** Lets the user pick one file of the given media types; nothing when they cancel. */
export async function pickDocument(types: string[]): Promise<DeviceFile | undefined> {
  const { assets } = await getDocumentAsync({ type: types });
  const file = assets?.[0];
  return file && { uri: file.uri, name: file.name, type: file.mimeType ?? '' };
}
