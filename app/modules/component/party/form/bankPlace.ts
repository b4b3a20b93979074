import { upperFirst } from 'es-toolkit';
import type { AddressParts, AddressSelection } from '@/form/regions/addressSelection';

/** The record of each side begins their names with a word of its own: `invoiceBankCityName`, `bankCityName`. */
const PARTS = ['provinceName', 'provinceCode', 'cityName', 'cityCode'] as const;

/** Where the party's bank is, as the form shows it. */
export function bankPlaceValue(word: string, record: object): AddressParts | undefined {
  const fields = record as Record<string, string | undefined>;
  const place = Object.fromEntries(PARTS.map(part => [part, fields[word + upperFirst(part)]]));
  return Object.values(place).some(Boolean) ? place : undefined;
}

/** What is sent of it. */
export const bankPlaceRequest = (word: string, place: Partial<AddressSelection> = {}) =>
  Object.fromEntries(PARTS.map(part => [word + upperFirst(part), place[part]]));
