import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { CRM_HOME_URL } from '@/config/env';
import { CrmWebView } from '@/modules/common/pages/webPages/CrmWebView';
import { isAddress } from '@/services/webPages/pageAddress';
import { StandIn } from '@/VyComponent/base/list/StandIn';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

declare module '@/api/Calls' {
  interface Calls {
    /** The address of the user's own page there. */
    'user.oauth2Diduda': () => string;
  }
}

/** The outside CRM service. The gateway signs the user on there and answers with their page. */
export function Diduda() {
  const [uri, setUri] = useState(CRM_HOME_URL);
  const [isFailed, setIsFailed] = useState(false);

  const signOn = useCallback(async () => {
    const address = await api.user
      .oauth2Diduda()
      .catch((error: Error) => $error('[Diduda] error:', error.message) as undefined);
    const isSignedOn = address !== undefined && isAddress(address);
    setIsFailed(!isSignedOn);
    if (isSignedOn) setUri(address);
    return isSignedOn;
  }, []);
  const retry = async () => {
    if (!(await signOn())) $toast('页面仍无法打开，请稍后再试');
  };
  useEffect(() => void signOn(), [signOn]);

  if (isFailed) {
    return (
      <View style={styles.failed}>
        <StandIn text="页面开小差～" retry="刷新一下" onRetry={retry} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <VyTitleBar type="ONLY_SAFE_VIEW" isGradients gradientsColors={RED} barStyle="light-content" />
      <CrmWebView uri={uri} />
    </View>
  );
}

const RED = ['#ff0000', '#ff0000'] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  failed: {
    flex: 1,
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
