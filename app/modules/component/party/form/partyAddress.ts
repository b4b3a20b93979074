import { pick } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { MapPoint } from '@/services/places/GEO';
import { addressText } from '../../display/useFormatAddress';

interface Divisions {
  provinceCode?: number | string;
  provinceName?: string;
  cityCode?: number | string;
  cityName?: string;
  districtCode?: number | string;
  districtName?: string;
}

/** Where a party is found. */
export type PartyAddress = MapPoint & Divisions;

/** The divisions that an address lies in; parties have them beside it as well. */
export const divisionsOf = (place: Divisions): Divisions =>
  pick(place, ['provinceCode', 'provinceName', 'cityCode', 'cityName', 'districtCode', 'districtName']);

/** A stored address is one text: what the map says, a blank, and what the user added. */
export function addressValues({ addr, ...party }: Divisions & { addr?: PartyAddress }): FormValues {
  if (!addr) return {};
  const [place = '', ...added] = (addr.address ?? '').split(' ');
  const value = { ...addr, ...divisionsOf(party), address: place };
  return { addr: { label: addressText(value), value }, otherAddress: added.join(' ').trim() };
}

/** What is sent of these fields. */
export function addressRequest({ addr, otherAddress }: { addr?: PartyAddress; otherAddress?: string }) {
  if (!addr) return {};
  const address = [addr.address, otherAddress?.trim()].filter(Boolean).join(' ');
  return { addr: { ...addr, address }, ...divisionsOf(addr) };
}
