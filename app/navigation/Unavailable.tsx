import { StyleSheet, View } from 'react-native';
import { useReadOnly } from '@/kit/screen/readOnlyScreens';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

/** Shown instead of any screen that this version doesn't have. */
export function Unavailable() {
  useReadOnly();
  return (
    <View style={styles.screen}>
      <VyTitleBar title="敬请期待" />
      <Placeholder icon="empty" text="该功能将在后续版本开放" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
