import type { FieldConfig } from '@/form/fieldTypes';
import { choosePlace } from '@/kit/choosing/choosePlace';
import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { MapAddress } from '@/services/places/MapAddress';

/** The server of the joint ventures has its own names for what the map says. */
type Place = SiteAddress & { detailedAddress?: string };

/** Not every place has a street. */
export const placeText = (place?: Place) => place?.detailedAddress || place?.address || place?.addressTitle;

/** A place as the form shows it. */
export const siteChoice = (place?: SiteAddress) => place && { label: placeText(place), value: place };

/** Where machines are needed, or loaded. */
export const placeField = (title: string, toAddress: (place: Partial<MapAddress>) => SiteAddress) =>
  ({
    title,
    valueType: 'record',
    from: choosePlace(place => ({ ...siteChoice(toAddress(place)) })),
  }) satisfies FieldConfig;

/** A place of a joint venture, as its server takes it. */
export const leaguePlace = {
  fromMap: (place: Partial<MapAddress>): SiteAddress =>
    Object.assign({ detailedAddress: place.address, addressName: place.addressTitle }, place),
  fromServer: (place?: Place): SiteAddress | undefined =>
    place && { ...place, address: place.detailedAddress },
};
