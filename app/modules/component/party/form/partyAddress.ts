import type { FormValues } from '@/form/fields';
import type { FieldConfig } from '@/form/fieldTypes';
import { type Divisions, divisionsOf } from '@/services/places/divisions';
import type { MapPoint } from '@/services/places/GEO';
import { choosePlace } from '@/kit/choosing/choosePlace';
import { addressText } from '@/kit/display/addressText';

/** Where a party is found. */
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

/** A stored address is one text: what the map says, a blank, and what the user added. */
export function addressValues({ addr, ...party }: Divisions & { addr?: PartyAddress }): FormValues {
  if (!addr) return {};
  const [place = '', ...added] = (addr.address ?? '').split(' ');
  const value = { ...addr, ...divisionsOf(party), address: place };
  return { addr: addressChoice(value), otherAddress: added.join(' ').trim() };
}

/** What is sent of these fields. */
export function addressRequest({ addr, otherAddress }: { addr?: PartyAddress; otherAddress?: string }) {
  if (!addr) return {};
  const place = addr.address ?? '';
  const added = otherAddress?.trim();
  // The map may know by itself what was added to the place before. Without a street the blank comes first.
  const address = added && !place.endsWith(` ${added}`) ? `${place} ${added}` : place;
  return { addr: { ...addr, address }, ...divisionsOf(addr) };
}
