import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageOf } from '@/api/messageOf';
import { LoginButton } from '@/kit/login/LoginButton';
import { runTask } from '@/kit/screen/runTask';
import { useBackHandler } from '@/kit/screen/useBackHandler';
import { resumeSession } from '@/services/start/session';
import { start } from '@/services/start/startup';
import { px2dp } from '@/VyComponent/base/metrics';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';

/** Shown while the app finds out which screen to open first. If that fails, the user can retry or sign in again. */
export function InitScreen() {
  useBackHandler();
  const [failure, setFailure] = useState('');
  useEffect(() => void start().catch(error => setFailure(messageOf(error))), []);

  return (
    <View style={styles.screen}>
      {failure !== '' && (
        <>
          <Placeholder text={failure} retry="重试" onRetry={() => runTask(resumeSession)} />
          <LoginButton type="link" text="重新登录" style={styles.login} onPress={() => $reset('Login')} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: 'white' },
  login: { alignSelf: 'center', padding: px2dp(20) },
});
