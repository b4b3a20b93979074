import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useParams } from '@/modules/component/screen/useParams';
import { onBackButton } from '@/platform/backButton';
import { TalkingPage, type TalkingPageHandle } from '@/platform/TalkingPage';
import { isOwnPage } from '@/services/isOwnPage';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { handleCrmMessage } from './crmMessages';

declare module '@/services/screens' {
  interface Screens {
    CrmWebView: { uri: string };
  }
}

/** A page of the outside CRM service, in its tab or as a screen of its own. */
export function CrmWebView({ uri }: { uri?: string }) {
  const params = useParams<'CrmWebView'>();
  const navigation = useNavigation();
  const page = useRef<TalkingPageHandle>(null);

  useFocusEffect(
    useCallback(() => {
      StorageUtil.setItem('diduda_tab_flag', { inDidudaTab: true });
      let stopListening: (() => void) | undefined;
      // The newest listener hears a press first. The home tabs add theirs in this same turn, and keep the press.
      const turn = setTimeout(() => {
        stopListening = onBackButton(() => {
          page.current?.call('nativeGoBack');
          return false;
        });
      });
      return () => {
        clearTimeout(turn);
        stopListening?.();
        StorageUtil.setItem('diduda_tab_flag', { inDidudaTab: false });
      };
    }, []),
  );

  const onMessage = useCallback(
    (text: string, from: string) => {
      if (!isOwnPage(from)) return $warn('[CRM] message from', from);
      handleCrmMessage(text, {
        goBack: () => {
          if (navigation.canGoBack()) navigation.goBack();
          // A page of the tab may have replaced the home tabs by this screen.
          else if (!uri) $reset('Tab');
        },
        call: (name, value) => page.current?.call(name, value),
      });
    },
    [navigation, uri],
  );

  return <TalkingPage ref={page} uri={uri ?? params.uri ?? ''} onMessage={onMessage} />;
}
