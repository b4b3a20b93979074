import { type ReactNode, useCallback, useRef } from 'react';
import { View } from 'react-native';
import { pagesMakeWay } from '@/platform/pageKeyboard';
import { useCover } from '@/VyComponent/base/useKeyboardCover';

/** The place of a web page, which ends where the keyboard begins. */
export function PageRoom({ children }: { children: ReactNode }) {
  const view = useRef<View>(null);
  const { covers } = useCover(
    useCallback(() => view.current, []),
    !pagesMakeWay,
  );
  return (
    <View ref={view} style={{ flex: 1, marginBottom: covers }}>
      {children}
    </View>
  );
}
