import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyInput, type VyInputProps } from '@/VyComponent/base/VyInput';
import { VyText } from '@/VyComponent/base/VyText';
import type { PictureName } from '@/VyComponent/common/images/images';
import type { WidgetProps } from '../fields';
import { isNumeric, plainNumber } from '../numbers/plainNumber';

export interface FormTextInputProps
  extends Omit<VyInputProps, 'value' | 'onBlur' | 'onChangeText'>, WidgetProps<string | number, string> {
  /** "textArea" gives room for several lines. */
  valueType?: string;
  /** Shown after the input. */
  unit?: string;
  rightIcon?: PictureName;
  rightOnPress?: () => void;
  /** Shows the number of characters under the input. */
  showCount?: boolean;
  countTextStyle?: StyleProp<TextStyle>;
  inputStyle?: VyInputProps['style'];
  onBlur?: (event: { text: string }) => void;
}

/** A text input for a form row. It can also be used outside a form. */
export function FormTextInput({
  field: _,
  title = '',
  value,
  placeholder,
  disabled = false,
  editable = true,
  valueType,
  multiline = false,
  numberOfLines = 1,
  maxLength,
  unit,
  rightIcon,
  rightOnPress,
  showCount = false,
  countTextStyle,
  inputStyle,
  textStyle,
  inputDisableColor = color.text_secondary,
  disabledToastText,
  onChange,
  onBlur,
  ...input
}: FormTextInputProps) {
  const text = String(value ?? '');
  const numeric = isNumeric(input.keyboardType);
  const isArea = valueType === 'textArea' && multiline;
  const isOpen = editable && !disabled;
  const hint = placeholder || (editable ? `填写${title}` : '-');

  const line = (
    <View style={[styles.line, !showCount && styles.field]}>
      {!isOpen && text ? (
        <VyText
          style={[styles.readOnly, { color: inputDisableColor }, textStyle]}
          onPress={disabledToastText ? () => $toast(disabledToastText) : undefined}
        >
          {text}
        </VyText>
      ) : (
        <VyInput
          style={[styles.input, isArea && { height: px2dp(40) * numberOfLines }, inputStyle]}
          textStyle={[styles.text, !text && !isArea && hint.length > WIDE && styles.wide, textStyle]}
          placeholderTextColor="#cccccc"
          textAlignVertical={isArea ? 'top' : 'center'}
          accessibilityLabel={title || undefined}
          // Users don't have to delete the 0 that an amount starts with.
          selectTextOnFocus={numeric && text === '0'}
          {...input}
          value={text}
          inputDisableColor={inputDisableColor}
          disabledToastText={disabledToastText}
          placeholder={hint}
          editable={isOpen}
          multiline={multiline}
          numberOfLines={numberOfLines}
          // Pasted numbers may contain blanks, which are removed before the text is cut to its maximum length.
          maxLength={numeric ? undefined : maxLength}
          onChangeText={typed => onChange?.(numeric ? plainNumber(typed).slice(0, maxLength) : typed)}
          onBlur={() => onBlur?.({ text })}
        />
      )}
      {!!unit && (
        <VyText style={styles.unit} numberOfLines={2}>
          {unit}
        </VyText>
      )}
      {rightIcon && <VyImageView name={rightIcon} style={styles.icon} onPress={rightOnPress} />}
    </View>
  );
  if (!showCount) return line;
  return (
    <View style={styles.field}>
      {line}
      <VyText style={[styles.count, countTextStyle]}>
        {text.length}/{maxLength}
      </VyText>
    </View>
  );
}

/** Longer placeholders get a smaller font, or they would be cut off. */
const WIDE = 14;

const styles = StyleSheet.create({
  field: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, height: 'auto', minHeight: px2dp(44), paddingRight: px2dp(5) },
  text: { fontWeight: '400', textAlign: 'left' },
  wide: { fontSize: FontSize.fs_13 },
  /** Addresses and names of banks may take several lines. */
  readOnly: { flex: 1, paddingVertical: px2dp(12), paddingRight: px2dp(5) },
  unit: { maxWidth: px2dp(80), fontWeight: '400' },
  icon: { width: px2dp(12), height: px2dp(12) },
  count: { textAlign: 'right', color: '#ccc' },
});
