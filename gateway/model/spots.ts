import { addresses } from './addresses';

/** A point on the map in a known district, in some cases with its address. */
export interface Spot {
  code: string;
  lng: number;
  lat: number;
  title?: string;
  street?: string;
}

/** Division code, longitude and latitude of a district in each part of the country. */
const districts: [string, number, number][] = [
  ['110105', 116.443, 39.921],
  ['110108', 116.298, 39.959],
  ['120101', 117.214, 39.117],
  ['130102', 114.539, 38.036],
  ['140105', 112.565, 37.736],
  ['150102', 111.665, 40.858],
  ['210102', 123.42, 41.789],
  ['220102', 125.35, 43.863],
  ['230103', 126.668, 45.76],
  ['310112', 121.381, 31.112],
  ['310115', 121.544, 31.221],
  ['320102', 118.797, 32.048],
  ['320505', 120.434, 31.329],
  ['330106', 120.13, 30.259],
  ['330108', 120.211, 30.208],
  ['340104', 117.26, 31.851],
  ['350102', 119.303, 26.081],
  ['350203', 118.082, 24.445],
  ['360102', 115.903, 28.698],
  ['370102', 117.076, 36.666],
  ['370202', 120.412, 36.075],
  ['410105', 113.66, 34.8],
  ['420106', 114.316, 30.553],
  ['430104', 112.931, 28.235],
  ['440106', 113.361, 23.124],
  ['440305', 113.93, 22.533],
  ['450103', 108.494, 22.785],
  ['460106', 110.328, 20.031],
  ['500103', 106.568, 29.552],
  ['510107', 104.043, 30.641],
  ['520102', 106.714, 26.567],
  ['530102', 102.707, 25.043],
  ['540102', 91.14, 29.654],
  ['610113', 108.948, 34.222],
  ['620102', 103.825, 36.057],
  ['630104', 101.765, 36.628],
  ['640104', 106.288, 38.473],
  ['650102', 87.631, 43.794],
];

/** Points all over the country, to find the district of any other point by the nearest one. */
export const spots: Spot[] = [
  ...districts.map(([code, lng, lat]) => ({ code, lng, lat })),
  ...addresses.map(({ districtCode, lng, lat, addressTitle, address }) => ({
    code: String(districtCode),
    lng,
    lat,
    title: addressTitle,
    street: address,
  })),
];
