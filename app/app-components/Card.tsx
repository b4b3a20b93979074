import { StyleSheet, View, type ViewProps } from 'react-native';
import { color } from '@/VyComponent/base/theme';

/** A white card, usually of `CardSection`s. */
export const Card = ({ style, ...rest }: React.ComponentProps<typeof View>) => (
  <View {...rest} style={[styles.card, style]} />
);

export const CardSection = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.section, style]} />
);

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: color.white, overflow: 'hidden' },
  section: { paddingHorizontal: 16, paddingVertical: 12 },
});
