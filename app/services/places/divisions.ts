import { pick } from 'es-toolkit';

/** The divisions of the country that a place lies in. */
export interface Divisions {
  provinceCode?: number | string;
  provinceName?: string;
  cityCode?: number | string;
  cityName?: string;
  districtCode?: number | string;
  districtName?: string;
}

/** Many records have them beside their address. */
export const divisionsOf = <Place extends Divisions>(place: Place): Pick<Place, keyof Divisions> =>
  pick(place, ['provinceCode', 'provinceName', 'cityCode', 'cityName', 'districtCode', 'districtName']);
