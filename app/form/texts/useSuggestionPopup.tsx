import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { PopupHandle } from '@/VyComponent/base/Popup';
import { type SuggestionPopup, Suggestions } from './Suggestions';

/** In a browser, pressing a suggestion blurs the input first. The popup has to stay open for the press to arrive. */
const TAP = 250;

/** Shows suggestions under an input while it has the focus. */
export function useSuggestionPopup(popupRef?: RefObject<PopupHandle | null>) {
  const anchor = useRef<View>(null);
  const hasLeft = useRef(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const hidePopup = () => popupRef?.current?.hide();
  const popup: SuggestionPopup = {
    showPopup: config => {
      // Suggestions that load late would cover the field that the user is in by then.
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
