import { type ReactNode, useCallback, useRef } from 'react';
import { View } from 'react-native';
import { pagesAvoidKeyboard } from '@/platform/pageKeyboard';
import { useCoveredHeight } from '@/VyComponent/base/useKeyboardCover';

/** The place of a web page, which ends where the keyboard begins. */
export function PageAboveKeyboard({ children }: { children: ReactNode }) {
  const view = useRef<View>(null);
  const { coveredHeight } = useCoveredHeight(
    useCallback(() => view.current, []),
    !pagesAvoidKeyboard,
  );
  return (
    <View ref={view} style={{ flex: 1, marginBottom: coveredHeight }}>
      {children}
    </View>
  );
}
