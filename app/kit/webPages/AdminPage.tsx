import { observer } from 'mobx-react-lite';
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { MessagingPageHandle } from '@/platform/MessagingPage';
import { WebPage } from '@/platform/WebPage';
import { isAdminPage } from '@/services/webPages/isAdminPage';
import { originOf, pageAddress, normalizeAddress } from '@/services/webPages/pageAddress';
import type { PageRequests } from './answerPage';
import { type H5Page, h5Message } from './H5Page';
import { PageHost } from './PageHost';
import { PageAboveKeyboard } from './PageAboveKeyboard';
import { markPagesSeeded } from './PageStorageCleaner';
import { useHoldingScreen } from './useHoldingScreen';

export interface AdminPageHandle {
  /** Sends the page a message. */
  postMessage: (type: string, data?: unknown) => void;
}

interface AdminPageProps {
  ref?: Ref<AdminPageHandle>;
  /** A path of the admin web site, or a whole address. */
  uri: string;
  /** The parameters that the page gets when it asks what it was opened with. */
  params?: object;
  requests: PageRequests<H5Page>;
  seedOf: (insets: EdgeInsets) => Record<string, string>;
  titleBar?: ReactNode;
}

/**
 * A page of the admin web site. Pages of other sites are shown as well, but get no login, and their messages are
 * ignored.
 */
export const AdminPage = observer(function AdminPage({
  ref,
  uri,
  params = {},
  requests,
  seedOf,
  titleBar,
}: AdminPageProps) {
  const page = useRef<MessagingPageHandle>(null);
  const screen = useHoldingScreen();
  const seed = seedOf(useSafeAreaInsets());
  const address = normalizeAddress(pageAddress(uri));
  const origin = originOf(address) ?? '';
  const isAdmin = isAdminPage(address);
  useEffect(() => void (isAdmin && markPagesSeeded()), [isAdmin]);

  const post = useCallback(
    (type: string, data?: unknown) =>
      page.current?.call('NATIVE_MESSAGE_EVENT_LISTENER', h5Message(type, data), origin),
    [origin],
  );
  useImperativeHandle(ref, () => ({ postMessage: post }), [post]);

  const [closeHandlers] = useState<(() => void)[]>([]);
  useEffect(() => () => closeHandlers.splice(0).forEach(end => end()), [closeHandlers]);

  const hostOf = useCallback(
    (request: string): H5Page => ({
      ...screen,
      params,
      post,
      reply: data => post(request, data),
      whenClosed: end => closeHandlers.push(end),
    }),
    [screen, params, post, closeHandlers],
  );

  if (!isAdmin) {
    return (
      <PageAboveKeyboard>
        {titleBar}
        <WebPage uri={address} />
      </PageAboveKeyboard>
    );
  }
  return (
    <PageHost
      ref={page}
      uri={address}
      isTrusted={isAdminPage}
      field="type"
      requests={requests}
      hostOf={hostOf}
      seed={{ origin, items: seed }}
      titleBar={titleBar}
    />
  );
});
