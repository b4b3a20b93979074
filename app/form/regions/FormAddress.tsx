import { useRef } from 'react';
import { ChosenRow } from '../ChosenRow';
import type { SheetHandle } from '../choosers/usePopup';
import type { WidgetProps } from '../fields';
import { divisionText } from '@/services/formats';
import type { AddressLevel, AddressSelection } from './addressSelection';
import { AddressSelectModal } from './AddressSelectModal';

interface FormAddressProps extends WidgetProps<Partial<AddressSelection>, AddressSelection> {
  placeholder?: string;
  level?: AddressLevel;
}

/** A field for one region. */
export function FormAddress({ title = '', value, placeholder, level, disabled, onChange }: FormAddressProps) {
  const popup = useRef<SheetHandle>(null);
  return (
    <>
      <ChosenRow
        title={title}
        text={divisionText(value ?? {})}
        placeholder={placeholder || `请选择${title}`}
        disabled={disabled}
        onPress={() => popup.current?.show()}
      />
      <AddressSelectModal ref={popup} level={level} value={value} confirm={onChange} />
    </>
  );
}
