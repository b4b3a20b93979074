import { FormSearchInput, type FormSearchInputProps } from '@/form/texts/FormSearchInput';
import type { SuggestionPopup } from '@/form/texts/Suggestions';

interface SearchInputProps extends Omit<FormSearchInputProps, 'onChange'> {
  onChange?: (change: { value: string } & SuggestionPopup) => void;
}

/** The form's search input, for use without a form. */
export const SearchInput = ({ onChange, ...input }: SearchInputProps) => (
  <FormSearchInput {...input} onChange={(value, popup) => onChange?.({ value, ...popup })} />
);
