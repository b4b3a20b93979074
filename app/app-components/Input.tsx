import { Image } from 'expo-image';
import type { Ref } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useStateFrom } from '@/form/choosers/useStateFrom';
import { isIOS } from '@/VyComponent/base/metrics';
import { BESIDE_TEXT } from '@/VyComponent/base/TouchTarget';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Icons } from './icons/Icons';
import { Node } from './Node';
import { Style } from './Style';

/** The event of `onChange` and `onBlur`. */
export interface InputEvent {
  value: string;
  nativeEvent: { text: string };
}

export interface InputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onBlur'> {
  ref?: Ref<TextInput>;
  value?: string | number | null;
  onChange?: (event: InputEvent) => void;
  onBlur?: (event: InputEvent) => void;
  /** Shows a clear button while there is text. */
  clearable?: boolean;
  /** Shows the number of characters below the field. */
  counter?: boolean;
  disabled?: boolean;
  /** With `onPress`, a press anywhere on the field calls that instead of editing. */
  readOnly?: boolean;
  onPress?: () => void;
  /** The style of the row that contains the text and the clear button. */
  inputViewStyle?: StyleProp<ViewStyle>;
}

/**
 * A text field with a clear button. It shows what is typed, even if the parent doesn't update `value`.
 * @deprecated Use a field of the type `text`, or `VyInput` outside forms.
 */
export function Input({
  value,
  onChange,
  onBlur,
  clearable = true,
  counter = false,
  disabled = false,
  readOnly = false,
  onPress,
  inputViewStyle,
  style,
  ...field
}: InputProps) {
  const [text, setText] = useStateFrom(value, given => String(given ?? ''));
  const eventOf = (typed: string): InputEvent => ({ value: typed, nativeEvent: { text: typed } });
  const edit = (typed: string) => {
    setText(typed);
    onChange?.(eventOf(typed));
  };
  const locked = disabled || readOnly;

  return (
    <View style={styles.field}>
      <View style={[styles.row, inputViewStyle]}>
        <TextInput
          multiline
          numberOfLines={1}
          allowFontScaling={false}
          placeholderTextColor={Style.colors.PLACEHOLDER}
          {...field}
          value={text}
          editable={!locked}
          style={[styles.text, disabled && styles.disabled, style]}
          onChangeText={edit}
          onBlur={() => onBlur?.(eventOf(text))}
        />
        {locked && onPress && (
          <Pressable accessibilityRole="button" style={StyleSheet.absoluteFill} onPress={onPress} />
        )}
        {clearable && !disabled && text !== '' && (
          <VyTouch
            accessibilityLabel="清除"
            hitArea={BESIDE_TEXT}
            style={styles.clear}
            onPress={() => edit('')}
          >
            <Image source={Icons.closeCircleFilled} style={styles.icon} />
          </VyTouch>
        )}
      </View>
      {counter && <Node style={[styles.counter, !text && styles.none]}>{text.length}</Node>}
    </View>
  );
}

const { FIELD_VERTICAL_SPACE } = Style.constants;

const styles = StyleSheet.create({
  field: { flex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    paddingTop: FIELD_VERTICAL_SPACE + (isIOS() ? 2 : 1),
    paddingBottom: FIELD_VERTICAL_SPACE,
    fontSize: 16,
    color: Style.colors.TEXT,
    textAlignVertical: 'top',
  },
  disabled: { color: Style.colors.TEXT_DISABLED },
  clear: { marginLeft: 12 },
  icon: { width: 16, height: 16 },
  counter: { fontSize: 14, lineHeight: 22, textAlign: 'right', color: Style.colors.TEXT_SECONDARY },
  none: { color: Style.colors.PLACEHOLDER },
});
