import { isValidElement, memo, type PropsWithChildren, type ReactNode, type Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { fontFamily } from '@/platform/fontFamily';
import { DeviceClipBoard } from '@/services/phone/DeviceClipBoard';
import { FoldText } from './FoldText';
import { isAndroid } from './metrics';
import { StyleTransformDp, VyTextPropsEqual, type VyTextStyle } from './styleTransform';
import { color, FontSize } from './theme';

export interface VyTextProps extends Omit<TextProps, 'style' | 'ellipsizeMode'> {
  style?: VyTextStyle;
  textAlign?: 'auto' | 'left' | 'right' | 'center' | 'justify';
  /** "fold" cuts the text at its line limit and lets the user unfold it. */
  ellipsizeMode?: TextProps['ellipsizeMode'] | 'fold';
  vyTextRef?: Ref<Text>;
}

function wordsOf(content: ReactNode): string {
  if (isValidElement<PropsWithChildren>(content)) return wordsOf(content.props.children);
  if (Array.isArray(content)) return content.map(wordsOf).join('');
  return typeof content === 'string' || typeof content === 'number' ? String(content) : '';
}

/** Text in the app's font, colour and size. It ignores the font size that is set on the phone. */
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
    return <FoldText {...rest} selectable={selectable} style={own} numberOfLines={rest.numberOfLines} />;
  }
  // Android never truncates selectable text with "…". So it isn't selectable there, and a long press copies all of it.
  const isCopied = selectable && !!rest.numberOfLines && isAndroid();
  return (
    <Text
      allowFontScaling={false}
      onLongPress={isCopied ? () => void DeviceClipBoard.set(wordsOf(rest.children)) : undefined}
      {...rest}
      ref={vyTextRef}
      selectable={selectable && !isCopied}
      ellipsizeMode={ellipsizeMode === 'fold' ? 'tail' : ellipsizeMode}
      style={own}
    />
  );
}, VyTextPropsEqual);

const styles = StyleSheet.create({
  // Text needs no reset of margin, padding or decoration, and `overflow: 'hidden'` would make lists 5% slower.
  text: { fontFamily, color: color.text_primary, fontSize: FontSize.fs_14 },
});
