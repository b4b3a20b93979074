import type { RefObject } from 'react';
import { View } from 'react-native';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestionPopup } from '@/form/texts/useSuggestionPopup';
import type { PopupHandle } from '@/VyComponent/base/Popup';
import { Input, type InputEvent, type InputProps } from './Input';

interface SearchInputProps extends Omit<InputProps, 'onChange'> {
  /** The popup that shows the suggestions. */
  popupRef?: RefObject<PopupHandle | null>;
  onChange?: (event: InputEvent & SuggestionPopup) => void;
}

/**
 * An input whose parent can show suggestions below it.
 * @deprecated Use a field of the type `searchInput`.
 */
export function SearchInput({ popupRef, onChange, onFocus, onBlur, ...input }: SearchInputProps) {
  const { anchor, popup, handleFocus, handleBlur } = useSuggestionPopup(popupRef);
  return (
    <View ref={anchor} collapsable={false} style={{ flex: 1 }}>
      <Input
        multiline={false}
        {...input}
        onChange={event => onChange?.({ ...event, ...popup })}
        onFocus={event => {
          handleFocus();
          onFocus?.(event);
        }}
        onBlur={event => {
          handleBlur();
          onBlur?.(event);
        }}
      />
    </View>
  );
}
