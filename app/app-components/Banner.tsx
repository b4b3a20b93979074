import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icons } from './icons/Icons';
import { Node } from './Node';

const TYPES = {
  default: { icon: Icons.info, background: 'transparent', text: '#666' },
  info: { icon: Icons.infoBlue, background: '#EFF4FF', text: '#37F' },
};

interface BannerProps extends ViewProps {
  type?: keyof typeof TYPES;
  children?: ReactNode;
}

/** A strip with a notice. */
export function Banner({ type = 'default', style, children, ...rest }: BannerProps) {
  const { icon, background, text } = TYPES[type];
  return (
    <View {...rest} style={[styles.strip, { backgroundColor: background }, style]}>
      <Image source={icon} style={styles.icon} />
      <Node style={[styles.text, { color: text }]}>{children}</Node>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  icon: { width: 16, height: 16, marginRight: 10 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 18 },
});
