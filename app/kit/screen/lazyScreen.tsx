import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { codePrefetch } from '@/platform/codePrefetch';
import { loadPictures } from '@/VyComponent/base/picture/loadPictures';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { color } from '@/VyComponent/base/theme';
import { useIsSlow } from '@/VyComponent/base/useIsSlow';
import { ScreenFailure } from './ScreenFailure';
import { WayBackBar } from './WayBackBar';

/**
 * A screen whose code is loaded when it is first opened. `React.lazy` would delay the screen by 300 ms, however fast
 * the code arrives.
 */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  let Screen: ComponentType | undefined;
  const fetch = async () => {
    // If the pictures fail to load together, each of them is loaded by itself later.
    const [loaded] = await Promise.all([load(), loadPictures().catch(() => undefined)]);
    Screen = loaded;
  };
  codePrefetch.add(fetch);

  return function LazyScreen() {
    const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>(Screen ? 'loaded' : 'loading');

    const open = useCallback(() => {
      setPhase('loading');
      fetch().then(
        () => setPhase('loaded'),
        reason => {
          $error('[Screen]', reason);
          setPhase('failed');
        },
      );
    }, []);
    useEffect(() => {
      if (!Screen) open();
    }, [open]);

    if (Screen) return <Screen />;
    // In the browser, the code comes over the network, so this can fail like any request.
    if (phase === 'failed') return <ScreenFailure text="网络连接错误！" onRetry={open} />;
    return <Waiting />;
  };
}

/** The placeholder while the code loads. A back button appears if that takes long. */
function Waiting() {
  const isSlow = useIsSlow();
  return (
    <View style={styles.ground}>
      {isSlow && <WayBackBar />}
      <DelayedSpinner style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: color.bg_secondary },
  spinner: { flex: 1 },
});
