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

/** True inside windows that make way for the keyboard as a whole. */
export const KeyboardAvoided = createContext(false);

/**
 * How much of a view the keyboard covers; the view is to end that much higher. It is a new record each time the keyboard
 * shows, as it does again for the next input.
 */
export function useCoveredHeight(
  viewOf: () => Pick<View, 'measure'> | null | undefined,
  enabled: boolean,
): { coveredHeight: number } {
  const avoided = useContext(KeyboardAvoided);
  const [keyboard, setKeyboard] = useState({ coveredHeight: 0 });
  /** What the view has made way for when it is measured. The keyboard may tell more before the next drawing. */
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

/** The height of a scroll view that the keyboard covers. Scrolls the focused input clear of the keyboard. */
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
