import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/app-components/icons/Icons';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

export interface ScanProblemParams {
  message?: string;
  description?: string;
}

const FOREIGN = '请对准设备二维码\n栎帆无法处理来自其他平台的二维码';

/** Says why a code can't be used, with a button to scan again. */
export const ScanProblemPage = ({
  message,
  description,
  onRetry,
}: ScanProblemParams & { onRetry: () => void }) => (
  <View style={styles.screen}>
    <VyTitleBar />
    <View style={styles.middle}>
      <Image source={Icons.helpCircleFilled} style={styles.icon} />
      <VyText style={styles.message}>{message || FOREIGN}</VyText>
      {!!description && <VyText style={styles.description}>{description}</VyText>}
    </View>
    <VyButton title="重新扫码" style={styles.button} onPress={onRetry} />
    <VyHomeIndicatorPlaceholder />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: px2dp(40) },
  icon: { width: px2dp(54), height: px2dp(54), marginBottom: px2dp(20) },
  message: { fontSize: px2dp(16), lineHeight: px2dp(24), textAlign: 'center' },
  description: { color: '#999999', fontSize: px2dp(14), lineHeight: px2dp(22), textAlign: 'center' },
  button: { width: px2dp(172), height: px2dp(40), marginVertical: px2dp(40), alignSelf: 'center' },
});
