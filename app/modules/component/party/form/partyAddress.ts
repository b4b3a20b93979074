import type { FormValues } from '@/form/fields';
import type { FieldConfig } from '@/form/fieldTypes';
import { type Divisions, divisionsOf } from '@/services/places/divisions';
import type { MapPoint } from '@/services/places/GEO';
import { choosePlace } from '@/kit/choosing/choosePlace';
import { addressText } from '@/kit/display/addressText';

/** The address of a party. */
export type PartyAddress = MapPoint & Divisions;

/** An address as the form shows it. */
const addressChoice = (place: PartyAddress) => ({ label: addressText(place), value: place });

export const addressFields = {
  addr: {
    title: '详细地址',
    valueType: 'record',
    required: true,
    from: choosePlace(place =>
      addressChoice(Object.assign({ province: place.provinceName, city: place.cityName }, place)),
    ),
    sets: (choice: { value: PartyAddress } | null) => ({ area: choice && divisionsOf(choice.value) }),
    placeholder: '选择详细地址（签署需要）',
  },
  otherAddress: { title: '地址补充说明', maxLength: 50, placeholder: '如标志性建筑物、门牌号等' },
} satisfies Record<string, FieldConfig>;

/** A stored address is a single text: the address from the map, a blank, and what the user has added. */
export function addressValues({ addr, ...party }: Divisions & { addr?: PartyAddress }): FormValues {
  if (!addr) return {};
  const [place = '', ...added] = (addr.address ?? '').split(' ');
  const value = { ...addr, ...divisionsOf(party), address: place };
  return { addr: addressChoice(value), otherAddress: added.join(' ').trim() };
}

/** Turns these fields into the request. */
export function addressRequest({ addr, otherAddress }: { addr?: PartyAddress; otherAddress?: string }) {
  if (!addr) return {};
  const place = addr.address ?? '';
  const added = otherAddress?.trim();
  // The address from the map may already end with what was added before. Without a street, the text begins with the
  // blank.
  const address = added && !place.endsWith(` ${added}`) ? `${place} ${added}` : place;
  return { addr: { ...addr, address }, ...divisionsOf(addr) };
}
