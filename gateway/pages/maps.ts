import { keyBy, minBy } from 'es-toolkit';
import { regionTable } from '@/config/regions/regionTable';
import { type Spot, spots } from '../model/spots';
import type { Page } from './pages';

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

/** The address of a known place close to the point, or an invented one. The same point always has the same address. */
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

/** The map service returns an empty list instead of an empty string. */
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

/** Invented places around the point. If there is a keyword, their names contain it. */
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

/** Simulates the map provider's web services: the address of a point, and the places near it. */
export const maps: Page = ({ request: { path, query } }) => {
  const point = toPoint(query.location);
  const answer = path.startsWith('/amap/v3/geocode/regeo')
    ? { regeocode: regeocode(point) }
    : { pois: pois(point, query.keywords) };
  return { status: 200, body: { status: '1', info: 'OK', ...answer } };
};
