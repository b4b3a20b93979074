import type { MapAddress } from '@/services/places/MapAddress';
import { Icons } from './icons/Icons';
import { Picker, type PickerProps } from './Picker';

type Place = Partial<MapAddress> & { label?: string };

interface LocationPickerProps extends Omit<PickerProps, 'value' | 'onChange' | 'onPress'> {
  value?: Place;
  /** Called with the chosen place, or with an empty object when the field is cleared. */
  onChange: (place: Place) => void;
}

/**
 * A field for a place on the map.
 * @deprecated Use a field of the type `map`.
 */
export const LocationPicker = ({ value, onChange, ...picker }: LocationPickerProps) => (
  <Picker
    iconSource={Icons.location}
    {...picker}
    value={value}
    onChange={() => onChange({})}
    onPress={() =>
      $navigate('AddressPickerPage', {
        defaultAddress: value,
        onSelectChange: place => onChange({ ...place, label: place.addressTitle }),
      })
    }
  />
);
