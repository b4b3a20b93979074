import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useRef } from 'react';
import { AdminPage, type AdminPageHandle } from './AdminPage';
import { bridgeRequests } from './bridgeRequests';
import { bridgeSeed } from './pageSeeds';

interface BusinessWebViewProps {
  /** A path of the admin web site, made by `pagePath` when it holds an id. */
  uri: string;
  /** What the page is told when it asks what it was opened with. */
  routeParams?: object;
  /** For a page that fills the screen: stands above until the page's own title bar is there. */
  titleBar?: ReactNode;
}

/** A page of the admin web site as a part of a screen. */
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
