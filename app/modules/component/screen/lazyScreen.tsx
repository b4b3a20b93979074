import { type ComponentType, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SlowSpinner } from '@/VyComponent/base/SlowSpinner';
import { color } from '@/VyComponent/base/theme';

/**
 * A screen whose code is loaded when it is first opened. React's own way to wait for it would hold the screen back
 * for 300 ms, however soon the code is there.
 */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  let Screen: ComponentType | undefined;

  return function LazyScreen() {
    const [, drawAgain] = useReducer((count: number) => count + 1, 0);
    const [failure, setFailure] = useState<{ reason: unknown }>();
    useEffect(() => {
      if (Screen) return;
      load().then(
        loaded => {
          Screen = loaded;
          drawAgain();
        },
        (reason: unknown) => setFailure({ reason }),
      );
    }, []);

    if (failure) throw failure.reason;
    if (Screen) return <Screen />;
    return (
      <View style={styles.ground}>
        <SlowSpinner />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.bg_secondary },
});
