import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { codePushStore } from './stores/codePushStore';
import { px2dp } from './VyComponent/base/metrics';
import { VyText } from './VyComponent/base/VyText';

/** Shows how much of a hot update has been downloaded. */
export const HotUpdateProgress = observer(function HotUpdateProgress() {
  if (!codePushStore.showCodePushProgress) return null;
  return (
    <View style={styles.place}>
      <VyText style={styles.text}>{`下载更新中... ${codePushStore.downloadProgress.toFixed(2)}%`}</VyText>
    </View>
  );
});

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: px2dp(100),
    alignItems: 'center',
    pointerEvents: 'none',
  },
  text: {
    width: px2dp(180),
    paddingVertical: px2dp(8),
    borderRadius: 4,
    color: 'white',
    textAlign: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
});
