import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { PopupHandle } from '@/app-components/Popup';
import { type SuggestionPopup, Suggestions } from './Suggestions';

/** Time for a tap on a suggestion, which takes the focus in a browser. */
const TAP = 250;

/** Suggestions under an input. They are shown while the user is there. */
export function useSuggestionPopup(popupRef?: RefObject<PopupHandle | null>) {
  const anchor = useRef<View>(null);
  const hasLeft = useRef(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const hidePopup = () => popupRef?.current?.hide();
  const popup: SuggestionPopup = {
    showPopup: config => {
      // Late suggestions would cover the fields where the user is by then.
      if (hasLeft.current) return;
      popupRef?.current?.show({
        anchorRef: anchor,
        render: () => <Suggestions {...config} onClose={hidePopup} />,
      });
    },
    hidePopup,
  };
  return {
    anchor,
    popup,
    handleFocus: () => {
      clearTimeout(leaving.current);
      hasLeft.current = false;
    },
    handleBlur: () => {
      leaving.current = setTimeout(() => {
        hasLeft.current = true;
        hidePopup();
      }, TAP);
    },
  };
}
