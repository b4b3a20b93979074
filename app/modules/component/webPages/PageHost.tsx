import { type ReactNode, type Ref, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TalkingPage, type TalkingPageHandle, type TalkingPageProps } from '@/platform/TalkingPage';
import { originOf } from '@/services/webPages/pageAddress';
import { LoadState } from '../screen/LoadState';
import { answerPage, type PageRequests, type RequestField } from './answerPage';

interface PageHostProps<Host> extends Pick<TalkingPageProps, 'uri' | 'seed' | 'isOutside'> {
  ref: Ref<TalkingPageHandle>;
  /** Whether a page may ask for anything. Each message is judged anew, for one page leads to others. */
  isHeard: (address: string) => boolean;
  field: RequestField;
  requests: PageRequests<Host>;
  /** What a request works with; `from` is the address of the page that makes it. */
  hostOf: (request: string, from: string) => Host;
  /** Stands above until the page is there, which brings a title bar of its own. */
  titleBar?: ReactNode;
}

/** A web page and the requests that it may make of the app. */
export function PageHost<Host>({
  ref,
  isHeard,
  field,
  requests,
  hostOf,
  titleBar,
  ...page
}: PageHostProps<Host>) {
  const [state, setState] = useState<'loading' | 'there' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);

  const onMessage = useCallback(
    (text: string, from: string) => {
      if (isHeard(from)) answerPage(text, field, requests, request => hostOf(request, from));
      else $warn('[Page] message from', originOf(from));
    },
    [isHeard, field, requests, hostOf],
  );

  const reload = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };

  return (
    <View style={styles.page}>
      <TalkingPage
        {...page}
        key={attempt}
        ref={ref}
        onMessage={onMessage}
        onLoaded={isThere => setState(isThere ? 'there' : 'failed')}
      />
      {state !== 'there' && (
        <View style={styles.cover}>
          {titleBar}
          <LoadState
            request={{ failure: state === 'failed' ? '网络连接错误！' : undefined, refresh: reload }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: StyleSheet.absoluteFill,
});
