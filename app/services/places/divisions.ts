import { omit, pick } from 'es-toolkit';

/** The province, the city and the district of a place. */
export interface Divisions {
  provinceCode?: number | string;
  provinceName?: string;
  cityCode?: number | string;
  cityName?: string;
  districtCode?: number | string;
  districtName?: string;
}

const DIVISIONS = [
  'provinceCode',
  'provinceName',
  'cityCode',
  'cityName',
  'districtCode',
  'districtName',
] as const satisfies (keyof Divisions)[];

/** The divisions of a record. Many records have them next to their address. */
export const divisionsOf = <Place extends Divisions>(place: Place): Pick<Place, keyof Divisions> =>
  pick(place, DIVISIONS);

export const withoutDivisions = <Place extends object>(place: Place): Omit<Place, keyof Divisions> =>
  omit(place as Place & Divisions, DIVISIONS);

/** The place of a record as requests send it. */
export type SentDivisions = { [Key in keyof Divisions]: Divisions[Key] | null };

/** For records whose missing fields the server keeps: in a city without districts, null removes the former district. */
export const sentDivisions = (place: Divisions): SentDivisions =>
  Object.fromEntries(DIVISIONS.map(key => [key, place[key] ?? null]));
