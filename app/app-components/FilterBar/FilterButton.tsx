import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Icons } from '../icons/Icons';

interface FilterButtonProps {
  label: string;
  /** Whether the filter's panel is open. */
  active: boolean;
  hasSelected: boolean;
  onPress: () => void;
}

export const FilterButton = ({ label, active, hasSelected, onPress }: FilterButtonProps) => (
  <VyTouch activeOpacity={1} aria-expanded={active} style={styles.button} onPress={onPress}>
    <VyText
      selectable={false}
      numberOfLines={1}
      style={[styles.label, (active || hasSelected) && styles.lit]}
    >
      {label}
    </VyText>
    <Image source={Icons.down} style={[styles.icon, active && styles.up]} />
  </VyTouch>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', marginRight: 12, paddingVertical: 5 },
  label: { maxWidth: px2dp(75), marginRight: 4, color: '#333', lineHeight: 22 },
  lit: { color: color.red },
  icon: { width: 10, height: 10 },
  up: { transform: [{ rotate: '180deg' }] },
});
