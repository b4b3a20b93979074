import { textOrEmpty, type Point, type RegeoResult } from './mapServices';

/** An address that was chosen on the map. */
export interface MapAddress {
  provinceCode: number;
  cityCode: number;
  districtCode: number;
  provinceName: string;
  cityName: string;
  districtName: string;
  /** Province, city and district, separated by slashes. */
  path: string;
  /** The place without its province, city and district. */
  addressTitle: string;
  /** Street and number. */
  address: string;
  latitude: number;
  longitude: number;
  lat: number;
  lng: number;
}

/** Converts a result of the map service to an address. The result needs an `adcode`. */
export function transferAddressResultFromRegeo(point: Point, regeo: RegeoResult): MapAddress {
  const code = (digits: number) => Number(textOrEmpty(regeo.adcode).slice(0, digits).padEnd(6, '0'));
  const [province, city, district] = [
    textOrEmpty(regeo.province),
    textOrEmpty(regeo.city),
    textOrEmpty(regeo.district),
  ];
  const latitude = Number(point.latitude);
  const longitude = Number(point.longitude);
  return {
    provinceCode: code(2),
    cityCode: code(4),
    districtCode: code(6),
    provinceName: province,
    cityName: city || province,
    districtName: district,
    path: `${province}/${city}/${district}`,
    addressTitle: textOrEmpty(regeo.formatted_address).replace(province + city + district, ''),
    address: textOrEmpty(regeo.streetNumber?.street) + textOrEmpty(regeo.streetNumber?.number),
    latitude,
    longitude,
    lat: latitude,
    lng: longitude,
  };
}
