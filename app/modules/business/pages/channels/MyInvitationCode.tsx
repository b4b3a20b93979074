import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { LoadState } from '@/kit/screen/LoadState';
import { useRequest } from '@/kit/screen/useRequest';
import { valueText } from '@/kit/values/valueText';
import { DeviceClipBoard } from '@/services/phone/DeviceClipBoard';
import { share } from '@/services/phone/share';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

declare module '@/services/screens' {
  interface Screens {
    MyInvitationCode: undefined;
  }
}

const title = '我的邀请码';

/** People who register with this code, or through the link, become channel partners of this BD. */
export function MyInvitationCode() {
  const code = useRequest(() => api.channel.invitationCode());
  const link = useRequest(() => api.channel.shareUrl());
  const shown = valueText(code.data).toUpperCase();

  const offerLink = () => {
    const address = valueText(link.data);
    if (address) return share(title, address);
    $toast('分享链接为空，请稍后再试~！');
    return link.refresh();
  };
  const copyCode = () => {
    if (shown) return DeviceClipBoard.set(shown);
    $toast('服务器异常，请稍后再试~！');
    return code.refresh();
  };
  return (
    <View style={styles.screen}>
      <VyTitleBar title={title} />
      <View style={styles.card}>
        <VyText style={styles.caption}>邀请码</VyText>
        {code.data === undefined ? (
          <LoadState request={code} style={styles.waiting} />
        ) : (
          <VyText style={styles.code}>{shown}</VyText>
        )}
        <View style={styles.buttons}>
          <VyButton title="分享链接" theme="tertiary" style={styles.button} onPress={offerLink} />
          <VyButton title="复制邀请码" style={styles.button} onPress={copyCode} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  card: {
    margin: px2dp(8),
    padding: px2dp(20),
    alignItems: 'center',
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  caption: { color: color.text_tertiary, fontSize: FontSize.fs_12 },
  code: { marginVertical: px2dp(20), fontSize: px2dp(36), fontWeight: 'bold' },
  waiting: {
    alignSelf: 'stretch',
    minHeight: px2dp(70),
    marginBottom: px2dp(20),
    backgroundColor: color.white,
  },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: px2dp(12) },
  button: { flex: 1 },
});
