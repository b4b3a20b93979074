import { type RefObject, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PopupHandle } from '@/app-components/Popup';
import { FormTextInput, type FormTextInputProps } from './FormTextInput';
import { type SuggestionPopup, Suggestions } from './Suggestions';

export interface FormSearchInputProps extends Omit<FormTextInputProps, 'onChange'> {
  /** Where suggestions drop down. */
  popupRef?: RefObject<PopupHandle | null>;
  /** On each change, and with the present text on focus. */
  onChange?: (text: string, popup: SuggestionPopup) => void;
}

/** Time for a tap on a suggestion, which takes the focus in a browser. */
const TAP = 250;

/** A text input under which the screen may show suggestions. */
export function FormSearchInput({ popupRef, onChange, onFocus, onBlur, ...input }: FormSearchInputProps) {
  const anchor = useRef<View>(null);
  const hasLeft = useRef(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const hidePopup = () => popupRef?.current?.hide();
  const leave = () => {
    hasLeft.current = true;
    hidePopup();
  };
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

  return (
    <View ref={anchor} collapsable={false} style={{ flex: 1, flexDirection: 'row' }}>
      <FormTextInput
        {...input}
        onChange={text => onChange?.(text, popup)}
        onFocus={(...event) => {
          clearTimeout(leaving.current);
          hasLeft.current = false;
          onChange?.(String(input.value ?? ''), popup);
          onFocus?.(...event);
        }}
        onBlur={event => {
          leaving.current = setTimeout(leave, TAP);
          onBlur?.(event);
        }}
      />
    </View>
  );
}
