import { mapValues } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import { visitKinds } from '@/modules/component/visit/visitKinds';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

/** Shown above the form of a visit in person, as the server compares the user's position with the place. */
export const onSiteNotices = mapValues(visitKinds, ({ place }) => () => (
  <VyText style={styles.text}>请确保当前位置在{place}所在位置的3km范围内，否则无法添加拜访记录。</VyText>
));

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: px2dp(8),
    paddingVertical: px2dp(4),
    color: color.red,
    fontSize: FontSize.fs_12,
    lineHeight: px2dp(18),
  },
});
