import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface FieldNoteProps {
  text: string;
  /** By default, the colour of errors. */
  color?: string;
}

/** A note under the value of a field, aligned with it: `footer: () => <FieldNote text="…" />`. */
export const FieldNote = ({ text, color: own }: FieldNoteProps) => (
  <VyText style={[styles.note, !!own && { color: own }]}>{text}</VyText>
);

const styles = StyleSheet.create({
  note: {
    marginTop: -px2dp(8),
    marginLeft: px2dp(148),
    marginRight: px2dp(15),
    marginBottom: px2dp(8),
    color: color.message_error,
    fontSize: FontSize.fs_12,
  },
});
