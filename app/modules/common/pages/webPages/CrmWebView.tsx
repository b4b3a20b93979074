import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/kit/screen/useParams';
import { PageHost } from '@/kit/webPages/PageHost';
import { useHoldingScreen } from '@/kit/webPages/useHoldingScreen';
import { onBackButton } from '@/platform/backButton';
import type { MessagingPageHandle } from '@/platform/MessagingPage';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { isKnownPage } from '@/services/webPages/isKnownPage';
import { originOf } from '@/services/webPages/pageAddress';
import { BarContent } from '@/VyComponent/base/titleBar/BarContent';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { type CrmHost, crmRequests } from './crmRequests';

declare module '@/services/screens' {
  interface Screens {
    CrmWebView: { uri: string };
  }
}

/**
 * A page of the external CRM service, in its tab or as a screen of its own. Signing on may lead to another host than
 * the service's home. Pages there can send messages as well, and open each other.
 */
export function CrmWebView({ uri, onRetry }: { uri?: string; onRetry?: () => unknown }) {
  const params = useParams<'CrmWebView'>();
  const { replace, goBack } = useHoldingScreen();
  const page = useRef<MessagingPageHandle>(null);
  const address = uri ?? params.uri ?? '';
  const site = originOf(address) ?? '';

  useFocusEffect(
    useCallback(() => {
      StorageUtil.setItem('diduda_tab_flag', { inDidudaTab: true });
      let stopListening: (() => void) | undefined;
      // The listener added last is called first. The home tabs add theirs in the same tick and would consume the press,
      // so this one is added after theirs.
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

  const isTrusted = useCallback((from: string) => isKnownPage(from) || originOf(from) === site, [site]);

  const hostOf = useCallback(
    (_request: string, from: string): CrmHost => ({
      goBack,
      replace,
      site,
      call: (name, value) => page.current?.call(name, value, originOf(from)),
    }),
    [goBack, replace, site],
  );

  return (
    <View style={styles.screen}>
      <VyTitleBar type="ONLY_SAFE_VIEW" isGradients gradientsColors={RED} barStyle="light-content" />
      <PageHost
        ref={page}
        uri={address}
        isTrusted={isTrusted}
        field="action"
        requests={crmRequests}
        hostOf={hostOf}
        // In its tab, the page needs no title bar: the user can leave it by the other tabs.
        titleBar={uri === undefined && <BarContent />}
        onRetry={onRetry}
        isOutside
      />
    </View>
  );
}

const RED = ['#ff0000', '#ff0000'] as const;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
