import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';

interface DevicePictureProps {
  /** The name of the device's category. */
  name?: string;
  url?: string;
  /** Shown below the name. */
  children: ReactNode;
  onPress?: () => void;
}

/** The device's category with its picture. */
export const DevicePicture = ({ name, url, children, onPress }: DevicePictureProps) => (
  <View style={styles.card}>
    <View style={styles.text}>
      <VyText selectable={!onPress} numberOfLines={2} style={styles.name} onPress={onPress}>
        {name || '设备品类'}
      </VyText>
      {children}
    </View>
    <VyImageView
      source={{ uri: url }}
      defaultImg="device_default_icon"
      accessibilityLabel={name || '设备品类'}
      style={styles.picture}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: px2dp(12),
    padding: px2dp(12),
    marginBottom: px2dp(8),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  text: { flex: 1, gap: px2dp(6) },
  name: { fontSize: FontSize.fs_16, fontWeight: '600' },
  picture: { width: px2dp(88), height: px2dp(88), borderRadius: px2dp(8) },
});
