import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { CRM_HOME_URL } from '@/config/env';
import { CrmWebView } from '@/modules/common/pages/webPages/CrmWebView';
import { latest } from '@/services/latest';
import { isAddress } from '@/services/webPages/pageAddress';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';

declare module '@/api/Calls' {
  interface Calls {
    /** Signs the user on to the CRM service, and returns the address of their page there. */
    'user.oauth2Diduda': () => string;
  }
}

/** The tab of the external CRM service. The server signs the user on there and returns the address of their page. */
export function Diduda() {
  const [{ uri, attempt }, setPage] = useState({ uri: CRM_HOME_URL, attempt: 0 });
  const [isFailed, setIsFailed] = useState(false);
  const [startRequest] = useState(latest);

  const signOn = useCallback(
    async (attempt: number) => {
      const isNewest = startRequest();
      const address = await api.user
        .oauth2Diduda()
        .catch((error: Error) => $error('[Diduda] error:', error.message) as undefined);
      if (!isNewest()) return;
      const isSignedOn = address !== undefined && isAddress(address);
      setIsFailed(!isSignedOn);
      if (isSignedOn) setPage({ uri: address, attempt });
      else if (attempt > 0) $toast('页面仍无法打开，请稍后再试');
    },
    [startRequest],
  );
  useEffect(() => void signOn(0), [signOn]);
  /** An address may work only once, so a retry requests a new one. */
  const retry = () => signOn(attempt + 1);

  if (isFailed) {
    return (
      <View style={styles.failed}>
        <Placeholder text="页面开小差～" retry="刷新一下" onRetry={retry} />
      </View>
    );
  }
  return <CrmWebView key={attempt} uri={uri} onRetry={retry} />;
}

const styles = StyleSheet.create({
  failed: {
    flex: 1,
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
