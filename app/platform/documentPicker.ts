import { getDocumentAsync } from 'expo-document-picker';
import type { DeviceFile } from './DeviceFile';
import { whilePicking } from './systemPicker';

/** Lets the user pick one file of the given media types. Resolves to undefined if they cancel. */
export async function pickDocument(types: string[]): Promise<DeviceFile | undefined> {
  const { assets } = await whilePicking(() => getDocumentAsync({ type: types }));
  const file = assets?.[0];
  return file && { uri: file.uri, name: file.name, type: file.mimeType ?? '', content: file.file };
}
