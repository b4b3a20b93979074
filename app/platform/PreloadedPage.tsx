import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';

/** A new web view takes the phone a moment, so the screen around it comes to rest first. */
const DELAY = 3000;

/** Loads a page unseen, so that it opens at once later. */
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
