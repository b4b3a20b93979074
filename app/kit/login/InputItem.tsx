import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { Error } from './Error';

export interface InputItemProps extends TextInputProps {
  error?: string;
  addonBefore?: ReactNode;
  addonAfter?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

/** A rounded text field with its error line. */
export function InputItem({
  error = '',
  addonBefore,
  addonAfter,
  containerStyle,
  style,
  ...input
}: InputItemProps) {
  return (
    <View style={containerStyle}>
      <View style={styles.field}>
        {addonBefore}
        <TextInput
          allowFontScaling={false}
          placeholderTextColor={color.input_placeholder_color}
          {...input}
          style={[styles.input, style]}
        />
        {addonAfter}
      </View>
      <Error text={error} style={styles.error} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: px2dp(40),
    paddingHorizontal: px2dp(16),
    borderRadius: px2dp(20),
    backgroundColor: color.bg_secondary,
  },
  input: { flex: 1, height: '100%', padding: 0, fontSize: px2dp(14), color: color.text_primary },
  error: { marginTop: px2dp(4), marginLeft: px2dp(16) },
});
