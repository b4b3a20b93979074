import type { FieldConfig } from '@/form/fieldTypes';
import { choosePlace } from '@/kit/choosing/choosePlace';
import { type LeagueAddress, placeText, type SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { MapAddress } from '@/services/places/MapAddress';

/** A place as the value of its form field. */
export const siteChoice = (place?: SiteAddress) => place && { label: placeText(place), value: place };

/** A field for the place where machines are needed, or loaded. The user picks it on the map. */
export const placeField = (title: string, toAddress: (place: Partial<MapAddress>) => SiteAddress) =>
  ({
    title,
    valueType: 'record',
    from: choosePlace(place => ({ ...siteChoice(toAddress(place)) })),
  }) satisfies FieldConfig;

/** Converts places of joint ventures: `fromMap` for the server, `fromServer` for the form. */
export const leaguePlace = {
  fromMap: (place: Partial<MapAddress>): SiteAddress =>
    Object.assign({ detailedAddress: place.address, addressName: place.addressTitle }, place),
  fromServer: (place?: LeagueAddress): SiteAddress | undefined =>
    place && { ...place, address: place.detailedAddress },
};
