import {
  createContext,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';
import { scrollIntoView } from '@/platform/scrollIntoView';
import { isIOS } from './metrics';

/** True inside windows that move up as a whole when the keyboard opens. */
export const KeyboardAvoided = createContext(false);

/**
 * How much of a view the keyboard covers, so that the view can be made that much shorter. The returned object is new
 * each time the keyboard shows, also when the focus moves to another input.
 */
export function useCoveredHeight(
  viewOf: () => Pick<View, 'measure'> | null | undefined,
  enabled: boolean,
): { coveredHeight: number } {
  const avoided = useContext(KeyboardAvoided);
  const [keyboard, setKeyboard] = useState({ coveredHeight: 0 });
  /** By how much the view is already shortened when it is measured. The state may be ahead of the last render. */
  const appliedHeight = useRef(0);
  useLayoutEffect(() => {
    appliedHeight.current = keyboard.coveredHeight;
  }, [keyboard]);

  useEffect(() => {
    if (!enabled || avoided) return;
    const [show, hide] = isIOS()
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const subscriptions = [
      Keyboard.addListener(show, ({ endCoordinates }) =>
        viewOf()?.measure((_x, _y, _width, height, _left, top) =>
          setKeyboard({
            coveredHeight: Math.max(0, top + height + appliedHeight.current - endCoordinates.screenY),
          }),
        ),
      ),
      Keyboard.addListener(hide, () => setKeyboard({ coveredHeight: 0 })),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, [viewOf, enabled, avoided]);

  return keyboard;
}

/** Returns how much of a scroll view the keyboard covers, and scrolls the focused input into view. */
export function useKeyboardCover(
  scroll: RefObject<ScrollView | null>,
  content: RefObject<View | null>,
  enabled: boolean,
): number {
  const viewOf = useCallback(() => scroll.current?.getNativeScrollRef(), [scroll]);
  const keyboard = useCoveredHeight(viewOf, enabled);

  useEffect(() => {
    const input = keyboard.coveredHeight > 0 && TextInput.State.currentlyFocusedInput();
    if (input) scrollIntoView(input, { scroll: scroll.current, content: content.current });
  }, [keyboard, scroll, content]);

  return keyboard.coveredHeight;
}
