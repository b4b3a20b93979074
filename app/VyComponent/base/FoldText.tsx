import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle, View } from 'react-native';
import { px2dp } from './metrics';
import { color } from './theme';
import { VyTouch } from './VyTouch';

interface FoldTextProps extends Omit<TextProps, 'ellipsizeMode'> {
  style: StyleProp<TextStyle>;
  numberOfLines: number;
}

interface Line {
  text: string;
  width: number;
}

/** The lines that the phone reported for a text, and whether the user unfolded it. */
interface Laid {
  text: ReactNode;
  lines: Line[];
  open: boolean;
}

/** Folds a text that has more lines than the limit. A press unfolds it, and another one folds it again. */
export function FoldText({ style, numberOfLines: limit, children, onPress, ...rest }: FoldTextProps) {
  const [laid, setLaid] = useState<Laid>();
  // Lists reuse their rows, so the text may have changed since the last layout.
  const { lines, open }: Omit<Laid, 'text'> =
    laid && laid.text === children ? laid : { lines: [], open: false };
  const setOpen = (value: boolean) => setLaid({ text: children, lines, open: value });
  const last = lines[limit - 1];
  const plain = { allowFontScaling: false, ...rest };

  if (open) {
    return (
      <Text {...plain} style={[style, styles.full]} onPress={() => setOpen(false)}>
        {children}
        {'\u00a0'}
        <Text style={styles.toggle}>收起</Text>
      </Text>
    );
  }
  if (!last || lines.length <= limit) {
    return (
      <Text
        {...plain}
        style={style}
        onPress={onPress}
        onTextLayout={({ nativeEvent }) =>
          setLaid({
            text: children,
            lines: nativeEvent.lines.map(({ text, width }) => ({ text, width })),
            open: false,
          })
        }
      >
        {children}
      </Text>
    );
  }
  return (
    <View>
      {lines.slice(0, limit - 1).map((line, index) => (
        <Text key={index} {...plain} style={style} numberOfLines={1} onPress={() => setOpen(true)}>
          {line.text}
        </Text>
      ))}
      <View style={[styles.lastLine, { width: last.width }]}>
        <Text
          {...plain}
          selectable={false}
          style={[style, styles.cut]}
          numberOfLines={1}
          onPress={() => setOpen(true)}
        >
          {last.text}
        </Text>
        <VyTouch style={styles.unfold} onPress={() => setOpen(true)}>
          <Text allowFontScaling={false} style={styles.toggle}>
            展开
          </Text>
        </VyTouch>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  full: { width: '100%' },
  lastLine: { flexDirection: 'row', marginTop: -px2dp(2) },
  cut: { flex: 1 },
  toggle: { color: color.red, fontSize: px2dp(14), fontWeight: '500' },
  unfold: { width: px2dp(40) },
});
