import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { runTask } from './runTask';

/**
 * Runs navigation that follows a task, such as `await whenInFront(() => $goBack())`, once the screen is in front again.
 * Another screen may cover it by then, opened by a notification for example, and would be closed by mistake.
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
