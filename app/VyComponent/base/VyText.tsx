import { memo, type Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { fontFamily } from '@/platform/fontFamily';
import { FoldText } from './FoldText';
import { StyleTransformDp, VyTextPropsEqual, type VyTextStyle } from './styleTransform';
import { color, FontSize } from './theme';

export interface VyTextProps extends Omit<TextProps, 'style' | 'ellipsizeMode'> {
  style?: VyTextStyle;
  textAlign?: 'auto' | 'left' | 'right' | 'center' | 'justify';
  /** "fold" cuts the text at its line limit and lets the user open it. */
  ellipsizeMode?: TextProps['ellipsizeMode'] | 'fold';
  vyTextRef?: Ref<Text>;
}

/** Text in the app's font, colour and size, whatever size the phone's own texts are set to. */
export const VyText = memo(function VyText({
  style,
  textAlign = 'auto',
  ellipsizeMode = 'tail',
  selectable = true,
  vyTextRef,
  ...rest
}: VyTextProps) {
  const own = [styles.text, textAlign !== 'auto' && { textAlign }, StyleTransformDp(style)];
  if (ellipsizeMode === 'fold' && rest.numberOfLines) {
    return <FoldText {...rest} selectable={selectable} style={own} limit={rest.numberOfLines} />;
  }
  return (
    <Text
      allowFontScaling={false}
      {...rest}
      ref={vyTextRef}
      selectable={selectable}
      ellipsizeMode={ellipsizeMode === 'fold' ? 'tail' : ellipsizeMode}
      style={own}
    />
  );
}, VyTextPropsEqual);

const styles = StyleSheet.create({
  // Text has no margin, padding or decoration of its own. Clipping it would cost a twentieth of a list's speed.
  text: { fontFamily, color: color.text_primary, fontSize: FontSize.fs_14 },
});
