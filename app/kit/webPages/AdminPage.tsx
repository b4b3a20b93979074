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
import type { TalkingPageHandle } from '@/platform/MessagingPage';
import { WebPage } from '@/platform/WebPage';
import { isAdminPage } from '@/services/webPages/isAdminPage';
import { originOf, pageAddress, plainAddress } from '@/services/webPages/pageAddress';
import type { PageRequests } from './answerPage';
import { type H5Page, h5Message } from './H5Page';
import { PageHost } from './PageHost';
import { PageRoom } from './PageAboveKeyboard';
import { notePageSeed } from './PageStorageCleaner';
import { useHoldingScreen } from './useHoldingScreen';

export interface AdminPageHandle {
  /** Tells the page something. */
  postMessage: (type: string, data?: unknown) => void;
}

interface AdminPageProps {
  ref?: Ref<AdminPageHandle>;
  /** A path of the admin web site, or a whole address. */
  uri: string;
  /** What the page is told when it asks what it was opened with. */
  params?: object;
  requests: PageRequests<H5Page>;
  seedOf: (insets: EdgeInsets) => Record<string, string>;
  titleBar?: ReactNode;
}

/** A page of the admin web site. One of another site is shown as well, but gets no login and no hearing. */
export const AdminPage = observer(function AdminPage({
  ref,
  uri,
  params = {},
  requests,
  seedOf,
  titleBar,
}: AdminPageProps) {
  const page = useRef<TalkingPageHandle>(null);
  const screen = useHoldingScreen();
  const seed = seedOf(useSafeAreaInsets());
  const address = plainAddress(pageAddress(uri));
  const origin = originOf(address) ?? '';
  const isAdmin = isAdminPage(address);
  useEffect(() => void (isAdmin && notePageSeed()), [isAdmin]);

  const post = useCallback(
    (type: string, data?: unknown) =>
      page.current?.call('NATIVE_MESSAGE_EVENT_LISTENER', h5Message(type, data), origin),
    [origin],
  );
  useImperativeHandle(ref, () => ({ postMessage: post }), [post]);

  const [ends] = useState<(() => void)[]>([]);
  useEffect(() => () => ends.splice(0).forEach(end => end()), [ends]);

  const hostOf = useCallback(
    (request: string): H5Page => ({
      ...screen,
      params,
      post,
      reply: data => post(request, data),
      whenClosed: end => ends.push(end),
    }),
    [screen, params, post, ends],
  );

  if (!isAdmin) {
    return (
      <PageRoom>
        {titleBar}
        <WebPage uri={address} />
      </PageRoom>
    );
  }
  return (
    <PageHost
      ref={page}
      uri={address}
      isHeard={isAdminPage}
      field="type"
      requests={requests}
      hostOf={hostOf}
      seed={{ origin, items: seed }}
      titleBar={titleBar}
    />
  );
});
