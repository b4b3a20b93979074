import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Takes a picture of a view, and opens the share sheet with it. */
export async function sharePicture(view: RefObject<View | null>, fileName: string): Promise<void> {
  const address = await captureRef(view, { format: 'jpg', quality: 1, fileName });
  await shareAsync(address, { mimeType: 'image/jpeg', UTI: 'public.jpeg' });
}
