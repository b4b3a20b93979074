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
  /** "fold" cuts the text at its line limit and lets the user open it. */
  ellipsizeMode?: TextProps['ellipsizeMode'] | 'fold';
  vyTextRef?: Ref<Text>;
}

function wordsOf(content: ReactNode): string {
  if (isValidElement<PropsWithChildren>(content)) return wordsOf(content.props.children);
  if (Array.isArray(content)) return content.map(wordsOf).join('');
  return typeof content === 'string' || typeof content === 'number' ? String(content) : '';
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
    return <FoldText {...rest} selectable={selectable} style={own} numberOfLines={rest.numberOfLines} />;
  }
  // Android ends no text in "…" that can be marked. There, as on an iPhone, a long press copies all of it.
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
  // Text has no margin, padding or decoration of its own. Clipping it would cost a twentieth of a list's speed.
  text: { fontFamily, color: color.text_primary, fontSize: FontSize.fs_14 },
});
