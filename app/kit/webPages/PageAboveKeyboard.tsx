import { type ReactNode, useCallback, useRef } from 'react';
import { View } from 'react-native';
import { pagesAvoidKeyboard } from '@/platform/pageKeyboard';
import { useCoveredHeight } from '@/VyComponent/base/useKeyboardCover';

/** The container of a web page, which shrinks while the keyboard is open. */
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
