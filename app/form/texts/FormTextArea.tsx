import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { FormTextInput, type FormTextInputProps } from './FormTextInput';

/** Several lines of text under the title. If it isn't editable, it is shown as plain text. */
export const FormTextArea = ({ editable = true, ...input }: FormTextInputProps) => (
  <View style={styles.area}>
    {editable ? (
      <FormTextInput {...input} valueType="textArea" multiline />
    ) : (
      <VyText style={[styles.fixed, input.inputStyle]}>{input.value || '-'}</VyText>
    )}
  </View>
);

const styles = StyleSheet.create({
  area: { flexDirection: 'row', paddingLeft: px2dp(10) },
  fixed: { color: color.text_tertiary },
});
