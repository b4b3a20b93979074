import { range } from 'es-toolkit';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { messageOf } from '@/api/messageOf';
import { phoneEncrypt } from '@/services/formats';
import { useAutoFocus } from '@/VyComponent/base/useAutoFocus';
import { VyText } from '@/VyComponent/base/VyText';
import { Button } from '../Button';
import { SMSResendLink } from './SMSResendLink';

/** The settings in which the dialogs that ask for a code differ. */
export interface CodeDialogOptions {
  codeNum?: number;
  /** Shown after the phone number, such as "，有效期10分钟". */
  validity?: string;
  /** An error message, shown instead of the phone number. */
  problem?: string;
  confirmText?: string;
  /** The colour of the link that requests a code. */
  linkColor?: string;
  /** Opens the keyboard by itself. */
  autoFocus?: boolean;
}

interface SMSCodeInputProps extends CodeDialogOptions {
  phone: string;
  requestCode: () => Promise<unknown>;
  confirm: (code: string) => Promise<unknown>;
}

const ROW = 216;

/** Shows which phone number the code was sent to, a box for each digit, and the confirm button. */
export function SMSCodeInput({
  phone,
  codeNum = 6,
  validity = '',
  problem,
  confirmText,
  linkColor,
  autoFocus = false,
  requestCode,
  confirm,
}: SMSCodeInputProps) {
  const [code, setCode] = useState('');
  const input = useRef<TextInput>(null);
  useAutoFocus(input, autoFocus);

  const request = async () => {
    await requestCode();
    // The old digits would leave no room for the new ones.
    setCode('');
    input.current?.focus();
  };
  const submit = () => confirm(code).catch(error => $toast(messageOf(error)));

  return (
    <View onStartShouldSetResponder={() => true} onResponderRelease={Keyboard.dismiss}>
      <VyText style={styles.title}>输入验证码</VyText>
      <VyText style={[styles.phone, !!problem && styles.problem]}>
        {problem || `已发送至 +86 ${phoneEncrypt(phone)}${validity}`}
      </VyText>
      {/* Keeps presses on the digits from closing the keyboard. */}
      <View style={styles.digits} onStartShouldSetResponder={() => true}>
        {range(codeNum).map(place => (
          <View
            key={place}
            style={[styles.box, { width: Math.floor(ROW / codeNum) }, place <= code.length && styles.reached]}
          >
            <VyText style={styles.digit}>{code[place]}</VyText>
          </View>
        ))}
        <TextInput
          ref={input}
          value={code}
          onChangeText={text => setCode(text.replace(/\D/g, ''))}
          maxLength={codeNum}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          accessibilityLabel="验证码"
          caretHidden
          style={styles.input}
        />
      </View>
      <SMSResendLink color={linkColor} requestCode={request} />
      <Button disabled={code.length !== codeNum} style={styles.confirm} onPress={submit}>
        {confirmText || '确认'}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { color: '#333', fontSize: 24, fontWeight: 'bold', lineHeight: 32 },
  phone: { marginTop: 12, color: '#666', fontSize: 12 },
  problem: { color: '#d92500' },
  digits: { height: 56, marginTop: 23, flexDirection: 'row', justifyContent: 'space-between' },
  box: { height: 56, alignItems: 'center', borderBottomWidth: 1, borderBottomColor: '#E4E4E4' },
  reached: { borderBottomColor: '#999' },
  digit: { color: '#333', fontSize: 40, lineHeight: 54 },
  /** An invisible input on top of the boxes, which show its text. */
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
  },
  confirm: { marginTop: 20 },
});
