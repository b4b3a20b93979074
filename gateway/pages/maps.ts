import { keyBy, minBy } from 'es-toolkit';
import { regionTable } from '@/config/regions/regionTable';
import { addresses } from '../model/addresses';
import type { Page } from './pages';

/** A place whose district is known, and perhaps its address. */
interface Spot {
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

const spots: Spot[] = [
  ...districts.map(([code, lng, lat]) => ({ code, lng, lat })),
  ...addresses.map(({ districtCode, lng, lat, addressTitle, address }) => ({
    ...{ code: String(districtCode), lng, lat },
    ...{ title: addressTitle, street: address },
  })),
];

const entries = keyBy(
  Object.values(regionTable().districts).flatMap(list => list ?? []),
  ({ code }) => code,
);

const streets = ['建设路', '人民路', '解放大道', '创业街', '工业二路', '滨河东路', '新华街', '科技园路'];
const places = ['建材市场', '产业园', '地铁站', '商务中心', '体育公园', '物流园', '人民医院', '实验小学'];

type Point = [lng: number, lat: number];

const toPoint = (location = ''): Point => {
  const [lng = NaN, lat = NaN] = location.split(',').map(Number);
  return [lng, lat];
};

const isInChina = ([lng, lat]: Point) => lng > 73 && lng < 135.1 && lat > 18 && lat < 53.6;

/** About 200 metres, in degrees. */
const NEXT_DOOR = 0.002;

/** The same point has the same address each time, and its neighbours live in the same street. */
function addressOf([lng, lat]: Point) {
  const distance = (spot: Spot) =>
    Math.hypot((spot.lng - lng) * Math.cos((lat * Math.PI) / 180), spot.lat - lat);
  const nearest = minBy(spots, distance)!;
  const { province, city, name: district } = entries[nearest.code]!;
  const divisions = { adcode: nearest.code, province, city: city === province ? '' : city, district };
  if (nearest.title && nearest.street && distance(nearest) < NEXT_DOOR) {
    return { ...divisions, title: nearest.title, street: nearest.street, number: '' };
  }
  const street = streets[(Math.floor(lng * 50) + Math.floor(lat * 50)) % streets.length]!;
  const number = `${1 + (Math.round((lng + lat) * 10000) % 300)}号`;
  return { ...divisions, title: street + number, street, number };
}

/** The service gives an empty list for what it doesn't know. */
const orEmpty = (text: string) => text || [];

function regeocode(point: Point) {
  if (!isInChina(point)) {
    return { formatted_address: [], addressComponent: { province: [], city: [], adcode: [] } };
  }
  const { adcode, province, city, district, title, street, number } = addressOf(point);
  const streetNumber = { street, number: orEmpty(number) };
  return {
    formatted_address: province + city + district + title,
    addressComponent: { province, city: orEmpty(city), district, adcode, streetNumber },
  };
}

/** Places in a ring around the point; those found by a word carry it in their name. */
function pois([lng, lat]: Point, keyword = '') {
  if (!isInChina([lng, lat])) return [];
  return places.map((place, index) => {
    const angle = (index / places.length) * 2 * Math.PI;
    const point: Point = [lng + 0.004 * index * Math.cos(angle), lat + 0.004 * index * Math.sin(angle)];
    const { adcode, district, street, number } = addressOf(point);
    const location = point.map(value => value.toFixed(6)).join(',');
    const name = keyword ? keyword + (index ? place : '') : street + place;
    return { id: `${adcode}-${index}`, name, address: street + number, location, adname: district, adcode };
  });
}

/** Stands in for the map company's web services: addresses of points, and places near them. */
export const maps: Page = ({ request: { path, query } }) => {
  const point = toPoint(query.location);
  const answer = path.startsWith('/amap/v3/geocode/regeo')
    ? { regeocode: regeocode(point) }
    : { pois: pois(point, query.keywords) };
  return { status: 200, body: { status: '1', info: 'OK', ...answer } };
};
