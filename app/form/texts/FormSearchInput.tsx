import type { RefObject } from 'react';
import { View } from 'react-native';
import type { PopupHandle } from '@/VyComponent/base/Popup';
import { FormTextInput, type FormTextInputProps } from './FormTextInput';
import type { SuggestionPopup } from './Suggestions';
import { useSuggestionPopup } from './useSuggestionPopup';

interface FormSearchInputProps extends Omit<FormTextInputProps, 'onChange'> {
  /** The popup that shows the suggestions. */
  popupRef?: RefObject<PopupHandle | null>;
  /** Called on each change, and with the current text on focus. */
  onChange?: (text: string, popup: SuggestionPopup) => void;
}

/** A text input under which the screen may show suggestions. */
export function FormSearchInput({ popupRef, onChange, onFocus, onBlur, ...input }: FormSearchInputProps) {
  const { anchor, popup, handleFocus, handleBlur } = useSuggestionPopup(popupRef);
  return (
    <View ref={anchor} collapsable={false} style={{ flex: 1, flexDirection: 'row' }}>
      <FormTextInput
        {...input}
        onChange={text => onChange?.(text, popup)}
        onFocus={(...event) => {
          handleFocus();
          onChange?.(String(input.value ?? ''), popup);
          onFocus?.(...event);
        }}
        onBlur={event => {
          handleBlur();
          onBlur?.(event);
        }}
      />
    </View>
  );
}
