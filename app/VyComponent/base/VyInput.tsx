import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type ImageStyle,
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fontFamily } from '@/platform/fontFamily';
import { px2dp } from './metrics';
import { color, FontSize } from './theme';
import { BESIDE_TEXT } from './TouchTarget';
import { typing } from './typing';
import { useAutoFocus } from './useAutoFocus';
import { VyImageView } from './VyImageView';

export interface VyInputHandle {
  /** Does what the clear icon does. */
  clear: () => void;
  focus: () => void;
}

type PassedOn = Pick<
  TextInputProps,
  | 'placeholder'
  | 'placeholderTextColor'
  | 'multiline'
  | 'numberOfLines'
  | 'maxLength'
  | 'keyboardType'
  | 'secureTextEntry'
  | 'returnKeyType'
  | 'caretHidden'
  | 'selectTextOnFocus'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'textAlignVertical'
  | 'accessibilityLabel'
  | 'testID'
>;

export interface VyInputProps extends PassedOn {
  iRef?: Ref<VyInputHandle>;
  /** Without a value, the input is uncontrolled. */
  value?: string | number | null;
  defaultValue?: string;
  onChangeText?: (text: string, input: TextInput | null) => void;
  /** Called once the text has stayed unchanged for a while. */
  onEndEditing?: (text: string) => void;
  endEditWaitTime?: number;
  onSubmitEditing?: (text: string) => void;
  /** Shows a search icon on the left, which calls this. */
  onSearch?: (text: string) => void;
  searchIconStyle?: StyleProp<ImageStyle>;
  /** Shows a clear icon while there is text. */
  clearButtonMode?: boolean;
  clear?: () => void;
  onInputClear?: () => void;
  editable?: boolean;
  inputDisableColor?: string;
  /** The toast for a press on an input that can't be edited. */
  disabledToastText?: string;
  onPressOut?: () => void;
  onFocus?: (value: VyInputProps['value'], input: TextInput | null) => void;
  onBlur?: () => void;
  autoFocus?: boolean;
  /** The input grows with its text. */
  autoHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const MIN_HEIGHT = 30;

export function VyInput({
  iRef,
  value,
  defaultValue = '',
  onChangeText,
  onEndEditing,
  endEditWaitTime = 500,
  onSubmitEditing,
  onSearch,
  searchIconStyle,
  clearButtonMode = false,
  clear,
  onInputClear,
  editable = true,
  inputDisableColor = color.input_disable_color,
  disabledToastText,
  onPressOut,
  onFocus,
  onBlur,
  autoFocus = false,
  autoHeight = false,
  style,
  textStyle,
  numberOfLines = 1,
  ...input
}: VyInputProps) {
  const native = useRef<TextInput>(null);
  const text = useRef(defaultValue);
  if (value != null) text.current = String(value);
  const [clearable, setClearable] = useState(false);
  const [contentHeight, setContentHeight] = useState(MIN_HEIGHT);

  useEffect(() => setClearable(clearButtonMode && defaultValue !== ''), [clearButtonMode, defaultValue]);

  useAutoFocus(native, autoFocus);

  const ended = useRef(onEndEditing);
  ended.current = onEndEditing;
  const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(endTimer.current), []);

  const blurred = useRef(onBlur);
  blurred.current = onBlur;
  /** `endTyping` has already called `onBlur`, before the native blur event. */
  const isBlurHandled = useRef(false);
  const [typed] = useState(() => ({
    getText: () => text.current,
    lastTyped: defaultValue,
    onBlur: () => {
      isBlurHandled.current = true;
      blurred.current?.();
    },
  }));
  useEffect(() => () => typing.end(typed), [typed]);

  const changeText = (entered: string) => {
    text.current = typed.lastTyped = entered;
    clearTimeout(endTimer.current);
    endTimer.current = setTimeout(() => ended.current?.(text.current), endEditWaitTime);
    onChangeText?.(entered, native.current);
    setClearable(clearButtonMode && entered !== '');
  };

  const clearText = () => {
    native.current?.clear();
    clear?.();
    changeText('');
    onInputClear?.();
  };
  useImperativeHandle(iRef, () => ({ clear: clearText, focus: () => native.current?.focus() }));

  const submit = () => {
    if (onSubmitEditing) onSubmitEditing(text.current);
    else if (numberOfLines > 1) Keyboard.dismiss();
  };

  const pressReadOnly = () => {
    if (disabledToastText) $toast(disabledToastText);
    onPressOut?.();
  };

  const minHeight = StyleSheet.flatten(style)?.height;
  const rowHeight = Math.max(
    typeof minHeight === 'number' ? minHeight : MIN_HEIGHT,
    contentHeight + MIN_HEIGHT,
  );
  const grows = autoHeight || (input.multiline && minHeight === 'auto');

  const field = (
    <TextInput
      allowFontScaling={false}
      placeholderTextColor={color.input_placeholder_color}
      returnKeyType="done"
      autoCapitalize="none"
      autoCorrect={false}
      textAlignVertical="center"
      submitBehavior="blurAndSubmit"
      {...input}
      ref={native}
      {...(value == null ? { defaultValue } : { value: String(value) })}
      // On phones, `numberOfLines` also limits how far the input grows.
      numberOfLines={grows && numberOfLines === 1 ? undefined : numberOfLines}
      editable={editable}
      onChangeText={changeText}
      onSubmitEditing={submit}
      onPressOut={onPressOut}
      onFocus={() => {
        isBlurHandled.current = false;
        typing.start(typed);
        onFocus?.(value, native.current);
      }}
      onBlur={() => {
        typing.end(typed);
        if (!isBlurHandled.current) void typing.runBlurHandler(typed);
        isBlurHandled.current = false;
      }}
      onContentSizeChange={
        autoHeight ? event => setContentHeight(event.nativeEvent.contentSize.height) : undefined
      }
      style={[
        styles.text,
        { color: editable ? color.input_text_color : inputDisableColor },
        textStyle,
        autoHeight && { height: contentHeight },
        !grows && styles.apart,
      ]}
    />
  );

  return (
    <View style={[styles.row, style, autoHeight && { height: rowHeight }]}>
      {onSearch && (
        <VyImageView
          name="nav_bar_search"
          accessibilityLabel="搜索"
          onPress={() => onSearch(text.current)}
          style={[styles.search, searchIconStyle]}
        />
      )}
      {editable ? (
        <View style={styles.field}>{field}</View>
      ) : (
        <Pressable style={styles.field} onPress={pressReadOnly}>
          <View style={[styles.field, styles.through]}>{field}</View>
        </Pressable>
      )}
      {(value == null ? clearable : clearButtonMode && value !== '') && (
        <VyImageView
          name="form_icon_close"
          accessibilityLabel="清除"
          hitArea={BESIDE_TEXT}
          onPress={clearText}
          style={styles.clear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: px2dp(44),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.input_bg_color,
  },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    margin: 0,
    padding: 0,
    fontFamily,
    fontSize: FontSize.fs_14,
    textAlign: 'left',
  },
  /** For inputs that don't grow: outside the layout flow, so that browsers don't redo the layout at every keystroke. */
  apart: { position: 'absolute', width: '100%' },
  field: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  through: { pointerEvents: 'none' },
  search: { width: px2dp(15), height: px2dp(14), marginRight: px2dp(6), tintColor: '#999999' },
  clear: { width: px2dp(11), height: px2dp(11), marginLeft: px2dp(6), zIndex: 1, tintColor: '#999999' },
});
