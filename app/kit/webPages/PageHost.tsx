import { useFocusEffect, useRoute } from '@react-navigation/native';
import { type ReactNode, type Ref, useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MessagingPage, type MessagingPageHandle, type MessagingPageProps } from '@/platform/MessagingPage';
import { appShell } from '@/services/appShell';
import { originOf } from '@/services/webPages/pageAddress';
import { LoadState } from '../screen/LoadState';
import { useHasInput } from '../screen/readOnlyScreens';
import { answerPage, type PageRequests, type RequestField } from './answerPage';
import { PageAboveKeyboard } from './PageAboveKeyboard';

interface PageHostProps<Host> extends Pick<MessagingPageProps, 'uri' | 'seed' | 'isOutside'> {
  ref: Ref<MessagingPageHandle>;
  /**
   * Whether requests from this address are answered. Each message is checked, as a page may navigate to another one.
   */
  isTrusted: (address: string) => boolean;
  field: RequestField;
  requests: PageRequests<Host>;
  /** What a request can use. `from` is the address of the page that has sent it. */
  hostOf: (request: string, from: string) => Host;
  /**
   * Shown until the page has loaded, whose own title bar then covers this one. Keyboards and screen readers can always
   * reach it, even if the page fails.
   */
  titleBar?: ReactNode;
  /** Replaces the default retry, which loads the same address again. */
  onRetry?: () => unknown;
}

/** A web page, and the requests that it may send to the app. */
export function PageHost<Host>({
  ref,
  isTrusted,
  field,
  requests,
  hostOf,
  titleBar,
  onRetry,
  ...page
}: PageHostProps<Host>) {
  const [state, setState] = useState<'loading' | 'there' | 'refused' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);

  useHasInput();
  const { key: screen } = useRoute();
  /**
   * Requests of the page that navigate or send events. While a notification's screen covers the page, they wait until
   * the user is back.
   */
  const deferred = useRef<(() => void)[]>([]);
  useFocusEffect(useCallback(() => deferred.current.splice(0).forEach(answer => answer()), []));

  const onMessage = useCallback(
    (text: string, from: string) => {
      const defer = appShell.isInterrupted(screen)
        ? (answer: () => void) => void deferred.current.push(answer)
        : undefined;
      if (isTrusted(from)) answerPage(text, field, requests, request => hostOf(request, from), defer);
      else $warn('[Page] message from', originOf(from));
    },
    [isTrusted, field, requests, hostOf, screen],
  );

  const reload = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };

  return (
    <PageAboveKeyboard>
      {titleBar}
      <View style={state === 'there' ? styles.over : styles.screen}>
        <MessagingPage
          {...page}
          key={attempt}
          ref={ref}
          onMessage={onMessage}
          onLoaded={(isThere, isRefused) => {
            if (!isThere) setState('failed');
            else setState(isRefused ? 'refused' : 'there');
          }}
        />
        {(state === 'loading' || state === 'failed') && (
          <LoadState
            request={{
              failure: state === 'failed' ? '网络连接错误！' : undefined,
              refresh: onRetry ?? reload,
            }}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </PageAboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
