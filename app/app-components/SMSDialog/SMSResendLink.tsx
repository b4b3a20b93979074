import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { messageOf } from '@/api/messageOf';
import { useCountdown } from '@/VyComponent/base/useCountdown';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

const SECONDS = 60;

interface SMSResendLinkProps {
  color?: string;
  requestCode: () => Promise<unknown>;
}

/** A link that requests a code. A minute later it can be pressed again. */
export function SMSResendLink({ color = '#3377FF', requestCode }: SMSResendLinkProps) {
  const { countdown, startTimeout } = useCountdown();
  const [sent, setSent] = useState(false);
  const asking = useRef(false);

  const press = async () => {
    if (asking.current) return;
    asking.current = true;
    try {
      await requestCode();
      setSent(true);
      startTimeout(SECONDS);
    } catch (error) {
      $toast(messageOf(error));
    }
    asking.current = false;
  };

  const counting = countdown > 0;
  return (
    <VyTouch style={styles.link} disabled={counting} onPress={press}>
      <VyText selectable={false} style={[styles.text, { color: counting ? '#999' : color }]}>
        {counting ? `重新发送(${countdown}s)` : sent ? '重新发送' : '获取验证码'}
      </VyText>
    </VyTouch>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginTop: 16 },
  text: { fontSize: 14, lineHeight: 22 },
});
