import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useRef } from 'react';
import { AdminPage, type AdminPageHandle } from './AdminPage';
import { bridgeRequests } from './bridgeRequests';
import { bridgeSeed } from './pageSeeds';

interface BusinessWebViewProps {
  /** A path of the admin web site, made by `pagePath` when it holds an id. */
  uri: string;
  /** The parameters that the page gets when it asks what it was opened with. */
  routeParams?: object;
  /** For a page that fills the screen: shown until the page's own title bar has loaded. */
  titleBar?: ReactNode;
}

/** A page of the admin web site that sends `bridgeRequests`, as most do. It fills a screen or a part of one. */
export function BusinessWebView({ uri, routeParams, titleBar }: BusinessWebViewProps) {
  const page = useRef<AdminPageHandle>(null);
  useFocusEffect(useCallback(() => page.current?.postMessage('onFocus'), []));
  return (
    <AdminPage
      ref={page}
      uri={uri}
      params={routeParams}
      requests={bridgeRequests}
      seedOf={bridgeSeed}
      titleBar={titleBar}
    />
  );
}
