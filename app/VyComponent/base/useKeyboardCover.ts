import { createContext, type RefObject, useContext, useEffect, useState } from 'react';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';
import { isIOS, px2dp } from './metrics';

/** True inside windows that make way for the keyboard as a whole. */
export const KeyboardAvoided = createContext(false);

/** Room between the keyboard and the input that is being edited. */
const CLEARANCE = px2dp(80);

/** The height of a scroll view that the keyboard covers. Scrolls the focused input clear of the keyboard. */
export function useKeyboardCover(
  scroll: RefObject<ScrollView | null>,
  content: RefObject<View | null>,
  enabled: boolean,
): number {
  const avoided = useContext(KeyboardAvoided);
  // A new record for each time the keyboard shows: it does so again for the next input.
  const [keyboard, setKeyboard] = useState({ covers: 0 });

  useEffect(() => {
    if (!enabled || avoided) return;
    const [show, hide] = isIOS()
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const subscriptions = [
      Keyboard.addListener(show, ({ endCoordinates }) =>
        place(scroll.current?.getNativeScrollRef(), (top, height) =>
          setKeyboard(({ covers }) => ({
            covers: Math.max(0, top + height + covers - endCoordinates.screenY),
          })),
        ),
      ),
      Keyboard.addListener(hide, () => setKeyboard({ covers: 0 })),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, [scroll, enabled, avoided]);

  useEffect(() => {
    if (keyboard.covers && scroll.current && content.current) revealInput(scroll.current, content.current);
  }, [keyboard, scroll, content]);

  return keyboard.covers;
}

function revealInput(scroll: ScrollView, content: View): void {
  TextInput.State.currentlyFocusedInput()?.measureLayout(
    content,
    (left, top, width, height) =>
      place(scroll.getNativeScrollRef(), (scrollTop, room) =>
        place(content, contentTop => {
          const offset = top + height + CLEARANCE - room;
          if (offset > scrollTop - contentTop) scroll.scrollTo({ y: offset });
        }),
      ),
    // The input stands elsewhere.
    () => undefined,
  );
}

/** Where a view stands in the window. */
function place(
  view: Pick<View, 'measure'> | null | undefined,
  then: (top: number, height: number) => void,
): void {
  view?.measure((x, y, width, height, left, top) => then(top, height));
}
