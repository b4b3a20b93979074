import { useFocusEffect, useRoute } from '@react-navigation/native';
import { type ReactNode, type Ref, useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TalkingPage, type TalkingPageHandle, type TalkingPageProps } from '@/platform/MessagingPage';
import { front } from '@/services/appShell';
import { originOf } from '@/services/webPages/pageAddress';
import { LoadState } from '../screen/LoadState';
import { useTakesIn } from '../screen/readOnlyScreens';
import { answerPage, type PageRequests, type RequestField } from './answerPage';
import { PageRoom } from './PageAboveKeyboard';

interface PageHostProps<Host> extends Pick<TalkingPageProps, 'uri' | 'seed' | 'isOutside'> {
  ref: Ref<TalkingPageHandle>;
  /** Whether a page may ask for anything. Each message is judged anew, for one page leads to others. */
  isHeard: (address: string) => boolean;
  field: RequestField;
  requests: PageRequests<Host>;
  /** What a request works with; `from` is the address of the page that makes it. */
  hostOf: (request: string, from: string) => Host;
  /**
   * Stands above until the page is there, which brings its own and covers this one. It stays in reach of keyboards and
   * screen readers, whatever becomes of the page.
   */
  titleBar?: ReactNode;
  /** Takes the place of loading the same address again. */
  onRetry?: () => unknown;
}

/** A web page and the requests that it may make of the app. */
export function PageHost<Host>({
  ref,
  isHeard,
  field,
  requests,
  hostOf,
  titleBar,
  onRetry,
  ...page
}: PageHostProps<Host>) {
  const [state, setState] = useState<'loading' | 'there' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);

  useTakesIn();
  const { key: screen } = useRoute();
  /** A page that was left for a notification may be through with saving meanwhile: it leads on once the user is back. */
  const waiting = useRef<(() => void)[]>([]);
  useFocusEffect(useCallback(() => waiting.current.splice(0).forEach(answer => answer()), []));

  const onMessage = useCallback(
    (text: string, from: string) => {
      const wait = front.isInterrupted(screen)
        ? (answer: () => void) => void waiting.current.push(answer)
        : undefined;
      if (isHeard(from)) answerPage(text, field, requests, request => hostOf(request, from), wait);
      else $warn('[Page] message from', originOf(from));
    },
    [isHeard, field, requests, hostOf, screen],
  );

  const reload = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };

  return (
    <PageRoom>
      {titleBar}
      <View style={state === 'there' ? styles.over : styles.screen}>
        <TalkingPage
          {...page}
          key={attempt}
          ref={ref}
          onMessage={onMessage}
          onLoaded={isThere => setState(isThere ? 'there' : 'failed')}
        />
        {state !== 'there' && (
          <LoadState
            request={{
              failure: state === 'failed' ? '网络连接错误！' : undefined,
              refresh: onRetry ?? reload,
            }}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </PageRoom>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
