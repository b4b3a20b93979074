import { useRef } from 'react';
import type { SheetHandle } from '@/form/choosers/usePopup';
import type { AddressLevel, AddressSelection } from '@/form/regions/addressSelection';
import { divisionText } from '@/services/formats';
import { AddressSelectModal } from '@/form/regions/AddressSelectModal';
import { Picker, type PickerProps } from './Picker';

interface RegionPickerProps extends Omit<PickerProps, 'value' | 'onChange' | 'onPress' | 'level'> {
  value?: Partial<AddressSelection>;
  /** Called with the chosen region, or with an empty object when the field is cleared. */
  onChange?: (region: Partial<AddressSelection>) => void;
  level?: AddressLevel;
}

/**
 * A field for a region. It shows only province and city, even if a district was chosen.
 * @deprecated Use a field of the type `address`, or `useAddressSelector` outside forms.
 */
export function RegionPicker({ value = {}, onChange, level, ...picker }: RegionPickerProps) {
  const sheet = useRef<SheetHandle>(null);
  const { provinceName, cityName } = value;
  return (
    <>
      <Picker
        {...picker}
        value={{ label: divisionText({ provinceName, cityName }) }}
        onChange={() => onChange?.({})}
        onPress={() => sheet.current?.show()}
      />
      <AddressSelectModal
        ref={sheet}
        level={level}
        value={value.provinceCode ? value : undefined}
        confirm={onChange}
      />
    </>
  );
}
