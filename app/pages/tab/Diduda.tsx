import { useCallback, useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { CRM_HOME_URL } from '@/config/env';
import { CrmWebView } from '@/modules/common/pages/webPages/CrmWebView';
import { isAndroid, px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

/** The outside CRM service. The gateway signs the user on there and answers with their page. */
export function Diduda() {
  const [uri, setUri] = useState(CRM_HOME_URL);
  const [isFailed, setIsFailed] = useState(false);

  const signOn = useCallback(async () => {
    const address = await api.user
      .oauth2Diduda<string | undefined>()
      .catch((error: Error) => $error('[Diduda] error:', error.message) as undefined);
    setIsFailed(!address);
    if (address) setUri(address);
  }, []);
  useEffect(() => void signOn(), [signOn]);

  if (isFailed) {
    return (
      <View style={styles.failed}>
        <VyImageView name="NoNetwork" style={styles.picture} />
        <VyText style={styles.text}>页面开小差～</VyText>
        <VyButton title="刷新一下" size="small" onPress={signOn} />
      </View>
    );
  }
  return (
    <KeyboardAvoidingView style={styles.screen} behavior="height" enabled={isAndroid()}>
      <VyTitleBar type="ONLY_SAFE_VIEW" isGradients gradientsColors={RED} barStyle="light-content" />
      <CrmWebView uri={uri} />
    </KeyboardAvoidingView>
  );
}

const RED = ['#ff0000', '#ff0000'] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  failed: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: px2dp(16),
    backgroundColor: 'white',
  },
  picture: { width: px2dp(120), height: px2dp(120) },
  text: { color: color.text_tertiary },
});
