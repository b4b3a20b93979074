import { WebView } from 'react-native-webview';

export interface WebPageProps {
  uri: string;
}

/** A page of the web, alone: it is told nothing and can ask nothing. */
export const WebPage = ({ uri }: WebPageProps) => (
  <WebView source={{ uri }} geolocationEnabled={false} startInLoadingState />
);
