import { upperFirst } from 'es-toolkit';
import type { AddressParts, AddressSelection } from '@/form/regions/addressSelection';

/**
 * The fields for the place of a bank. Each side's records have them with a prefix of their own: `invoiceBankCityName`,
 * `bankCityName`.
 */
const PARTS = ['provinceName', 'provinceCode', 'cityName', 'cityCode'] as const;

/** The place of the party's bank, as the form shows it. */
export function bankPlaceValue(word: string, record: object): AddressParts | undefined {
  const fields = record as Record<string, string | undefined>;
  const place = Object.fromEntries(PARTS.map(part => [part, fields[word + upperFirst(part)]]));
  return Object.values(place).some(Boolean) ? place : undefined;
}

/** Turns that place into fields of the request. */
export const bankPlaceRequest = (word: string, place: Partial<AddressSelection> = {}) =>
  Object.fromEntries(PARTS.map(part => [word + upperFirst(part), place[part]]));
