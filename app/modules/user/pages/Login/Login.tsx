import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { InputItem } from '@/kit/login/InputItem';
import { LoginButton } from '@/kit/login/LoginButton';
import { useBackHandler } from '@/kit/screen/useBackHandler';
import { PageStorageCleaner } from '@/kit/webPages/PageStorageCleaner';
import { device } from '@/platform/device';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { ConsentRow } from './ConsentRow';
import { ImageCaptchaInput } from './ImageCaptchaInput';
import { canSubmit, toMobile } from './loginForm';
import { useLogin } from './useLogin';

const CODE_ROW = px2dp(64);

export function Login() {
  useBackHandler();
  const { state, countdown, captcha, edit, askCode, submit } = useLogin();
  const { form, errors, codeSent, loading } = state;
  const isReady = canSubmit(state);
  /** The keyboard's return key does the same as the button. */
  const onSubmitEditing = isReady ? submit : undefined;

  const codeRow = useRef(new Animated.Value(0)).current;
  const unfolded = useRef(false);
  useEffect(() => {
    if (unfolded.current === codeSent) return;
    unfolded.current = codeSent;
    Animated.timing(codeRow, {
      toValue: codeSent ? CODE_ROW : 0,
      duration: 275,
      useNativeDriver: false,
    }).start();
  }, [codeRow, codeSent]);

  return (
    <SafeAreaView style={styles.screen}>
      <VyScroll contentContainerStyle={styles.content}>
        <VyImageView name="login_icon" style={styles.logo} />
        <VyText style={styles.name}>澜栖运营端</VyText>
        <InputItem
          value={form.mobile}
          error={errors.mobile}
          placeholder="请输入手机号"
          keyboardType="number-pad"
          autoComplete="tel"
          onChangeText={text => edit('mobile')(toMobile(text, form.mobile))}
          containerStyle={styles.field}
        />
        <ImageCaptchaInput
          ref={captcha}
          needLoad
          value={form.imageCode}
          error={errors.imageCode}
          placeholder="请输入图形验证码"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={edit('imageCode')}
          onSubmitEditing={onSubmitEditing}
        />
        <Animated.View style={[styles.codeRow, { height: codeRow }]}>
          {codeSent && (
            <InputItem
              value={form.captcha}
              error={errors.captcha}
              placeholder="请输入验证码"
              keyboardType="number-pad"
              autoComplete="one-time-code"
              autoFocus
              onChangeText={edit('captcha')}
              onSubmitEditing={onSubmitEditing}
              addonAfter={
                <LoginButton
                  type="link"
                  size="small"
                  text={countdown > 0 ? `${countdown}s后重新获取` : '重新获取'}
                  disabled={countdown > 0}
                  onPress={askCode}
                />
              }
            />
          )}
        </Animated.View>
        <LoginButton
          text={codeSent ? '登录' : '获取验证码'}
          loading={loading}
          disabled={!isReady}
          onPress={submit}
        />
        <View style={styles.foot}>
          <ConsentRow />
          <PageStorageCleaner />
          <VyText style={styles.version}>v{device.appVersion}</VyText>
        </View>
      </VyScroll>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  content: { flexGrow: 1, paddingHorizontal: px2dp(32), paddingTop: px2dp(72), paddingBottom: px2dp(16) },
  logo: { width: px2dp(64), height: px2dp(64), alignSelf: 'center' },
  name: {
    marginTop: px2dp(12),
    marginBottom: px2dp(48),
    fontSize: px2dp(20),
    fontWeight: '600',
    textAlign: 'center',
  },
  field: { marginBottom: px2dp(8) },
  codeRow: { overflow: 'hidden', marginTop: px2dp(8) },
  foot: { flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center', paddingTop: px2dp(32) },
  version: { marginTop: px2dp(12), fontSize: px2dp(12), color: color.text_tertiary },
});
