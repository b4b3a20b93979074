import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';

/** In milliseconds. Creating a web view blocks the phone for a moment, so this waits until the screen has loaded. */
const DELAY = 3000;

/** Loads a page invisibly, so that it opens at once later. */
export function PreloadedPage({ uri }: { uri: string }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    isDue && (
      <View style={UNSEEN}>
        <WebView source={{ uri }} geolocationEnabled={false} androidLayerType="software" />
      </View>
    )
  );
}

const UNSEEN = { width: 0, height: 0 };
