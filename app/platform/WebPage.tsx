import { type RefObject, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { redirectScript } from './callScript';

export interface WebPageProps {
  uri: string;
}

/** What every page is shown with. */
export const pageSettings = (view: RefObject<WebView | null>): WebViewProps => ({
  geolocationEnabled: false,
  // What Android says by itself when a page has a file.
  downloadingMessage: '开始下载',
  lackPermissionToDownloadMessage: '读写存储权限没打开',
  // A link that opens a new window stays in the page, as it does on iPhones. Android could have one window only, but then
  // old web views let any frame run code in the page around it.
  ...(Platform.OS === 'android' && {
    onOpenWindow: ({ nativeEvent }) => view.current?.injectJavaScript(redirectScript(nativeEvent.targetUrl)),
  }),
});

/** A page of the web, alone: it is told nothing and can ask nothing. */
export function WebPage({ uri }: WebPageProps) {
  const view = useRef<WebView>(null);
  return <WebView {...pageSettings(view)} ref={view} source={{ uri }} startInLoadingState />;
}
