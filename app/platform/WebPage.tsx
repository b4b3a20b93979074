import { type RefObject, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { redirectScript } from './callScript';

export interface WebPageProps {
  uri: string;
}

/** The settings of all web views. */
export const pageSettings = (view: RefObject<WebView | null>): WebViewProps => ({
  geolocationEnabled: false,
  // The toasts that Android shows when a page starts a download.
  downloadingMessage: '开始下载',
  lackPermissionToDownloadMessage: '读写存储权限没打开',
  // Links that open a new window load in the same page, as on iPhones. Android could forbid new windows instead, but
  // then old web views let any frame run code in the page around it.
  ...(Platform.OS === 'android' && {
    onOpenWindow: ({ nativeEvent }) => view.current?.injectJavaScript(redirectScript(nativeEvent.targetUrl)),
  }),
});

/** A web page without a bridge to the app: it receives no data, and can't call the app. */
export function WebPage({ uri }: WebPageProps) {
  const view = useRef<WebView>(null);
  return <WebView {...pageSettings(view)} ref={view} source={{ uri }} startInLoadingState />;
}
