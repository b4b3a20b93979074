import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useParams } from '@/modules/component/screen/useParams';
import { onBackButton } from '@/platform/backButton';
import { TalkingPage, type TalkingPageHandle } from '@/platform/TalkingPage';
import { isOwnPage } from '@/services/isOwnPage';
import { StorageUtil } from '@/services/StorageUtil';
import { handleCrmMessage } from './crmMessages';

/** A page of the outside CRM service, in its tab or as a screen of its own. */
export function CrmWebView({ uri }: { uri?: string }) {
  const params = useParams<{ uri: string }>();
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
        goBack: () => navigation.canGoBack() && navigation.goBack(),
        call: (name, value) => page.current?.call(name, value),
      });
    },
    [navigation],
  );

  return <TalkingPage ref={page} uri={uri ?? params.uri ?? ''} onMessage={onMessage} />;
}
