import { StyleSheet, View } from 'react-native';
import { useParams } from '@/modules/component/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

/** Stands in for every screen that this version does not have. */
export function Unavailable() {
  const { name } = useParams<'Unavailable'>();
  return (
    <View style={styles.screen}>
      <VyTitleBar title="敬请期待" />
      <View style={styles.content}>
        <VyImageView name="empty" style={styles.picture} />
        <VyText style={styles.text}>该功能将在后续版本开放</VyText>
        <VyText style={styles.name}>{name}</VyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_primary },
  content: { flex: 1, alignItems: 'center', paddingTop: px2dp(120) },
  picture: { width: px2dp(120), height: px2dp(120) },
  text: { marginTop: px2dp(20), color: color.text_secondary },
  name: { marginTop: px2dp(8), fontSize: px2dp(12), color: color.text_quaternary },
});
