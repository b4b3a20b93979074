import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { runTask } from './runTask';

/**
 * For what leads on from a screen: `await inFront(() => $goBack())`. Another screen may lie over it by then, opened by
 * a notification for one, and would be left in its place. So this waits until the screen is in front again.
 */
export function useInFront() {
  const navigation = useNavigation();
  const waiting = useRef<() => unknown>(undefined);
  useFocusEffect(
    useCallback(() => {
      const next = waiting.current;
      waiting.current = undefined;
      if (next) void runTask(async () => void (await next()));
    }, []),
  );

  return async (next: () => unknown): Promise<void> => {
    if (navigation.isFocused()) await next();
    else waiting.current = next;
  };
}
