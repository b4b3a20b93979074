import { WebView, type WebViewProps } from 'react-native-webview';

export interface WebPageProps {
  uri: string;
}

/** What every page is shown with. */
export const pageSettings: WebViewProps = {
  geolocationEnabled: false,
  // A link that opens a new window stays in the page, as it does on iPhones.
  setSupportMultipleWindows: false,
  // What Android says by itself when a page has a file.
  downloadingMessage: '开始下载',
  lackPermissionToDownloadMessage: '读写存储权限没打开',
};

/** A page of the web, alone: it is told nothing and can ask nothing. */
export const WebPage = ({ uri }: WebPageProps) => (
  <WebView {...pageSettings} source={{ uri }} startInLoadingState />
);
