import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { Sentence } from './sentence';

interface SentenceTextProps {
  pieces: Sentence;
  /** Small and grey, as under a field. */
  isNote?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The wording of a contract, in which the agreed values are highlighted. */
export function SentenceText({ pieces, isNote, style }: SentenceTextProps) {
  const running = isNote ? styles.note : styles.text;
  return (
    <VyText style={[running, style]}>
      {pieces.map(({ text, kind }, index) => (
        <VyText key={index} style={[running, kind !== 'text' && styles[kind]]}>
          {text}
        </VyText>
      ))}
    </VyText>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: px2dp(22) },
  note: { color: color.text_tertiary, fontSize: FontSize.fs_12, lineHeight: px2dp(18) },
  value: { color: color.text_tip_blue, fontWeight: '500' },
  emphasis: { color: color.red, fontSize: FontSize.fs_12, fontWeight: '500' },
  subject: { fontWeight: '500' },
});
