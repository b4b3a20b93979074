import type { MapAddress } from '@/services/places/MapAddress';

/**
 * Lets the user pick a place on the map for a field: `{ valueType: 'record', from: choosePlace(placeChoice) }`.
 * `choiceOf` turns the place into what the form shows.
 */
export const choosePlace =
  (choiceOf: (place: Partial<MapAddress>) => object) =>
  (onChoose: (choice: object) => void, current: unknown): void => {
    const { value: defaultAddress } = (current ?? {}) as { value?: MapAddress };
    $navigate('AddressPickerPage', { defaultAddress, onSelectChange: place => onChoose(choiceOf(place)) });
  };
