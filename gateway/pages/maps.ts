import { minBy } from 'es-toolkit';
import type { Page } from './pages';

/** Division code, province, city, district, longitude, latitude. Municipalities have no city. */
type District = [string, string, string, string, number, number];

const districts: District[] = [
  ['110105', '北京市', '', '朝阳区', 116.443, 39.921],
  ['110108', '北京市', '', '海淀区', 116.298, 39.959],
  ['120101', '天津市', '', '和平区', 117.214, 39.117],
  ['130102', '河北省', '石家庄市', '长安区', 114.539, 38.036],
  ['140105', '山西省', '太原市', '小店区', 112.565, 37.736],
  ['150102', '内蒙古自治区', '呼和浩特市', '新城区', 111.665, 40.858],
  ['210102', '辽宁省', '沈阳市', '和平区', 123.42, 41.789],
  ['220102', '吉林省', '长春市', '南关区', 125.35, 43.863],
  ['230103', '黑龙江省', '哈尔滨市', '南岗区', 126.668, 45.76],
  ['310112', '上海市', '', '闵行区', 121.381, 31.112],
  ['310115', '上海市', '', '浦东新区', 121.544, 31.221],
  ['320102', '江苏省', '南京市', '玄武区', 118.797, 32.048],
  ['320505', '江苏省', '苏州市', '虎丘区', 120.434, 31.329],
  ['330106', '浙江省', '杭州市', '西湖区', 120.13, 30.259],
  ['330108', '浙江省', '杭州市', '滨江区', 120.211, 30.208],
  ['340104', '安徽省', '合肥市', '蜀山区', 117.26, 31.851],
  ['350102', '福建省', '福州市', '鼓楼区', 119.303, 26.081],
  ['350203', '福建省', '厦门市', '思明区', 118.082, 24.445],
  ['360102', '江西省', '南昌市', '东湖区', 115.903, 28.698],
  ['370102', '山东省', '济南市', '历下区', 117.076, 36.666],
  ['370202', '山东省', '青岛市', '市南区', 120.412, 36.075],
  ['410105', '河南省', '郑州市', '金水区', 113.66, 34.8],
  ['420106', '湖北省', '武汉市', '武昌区', 114.316, 30.553],
  ['430104', '湖南省', '长沙市', '岳麓区', 112.931, 28.235],
  ['440106', '广东省', '广州市', '天河区', 113.361, 23.124],
  ['440305', '广东省', '深圳市', '南山区', 113.93, 22.533],
  ['450103', '广西壮族自治区', '南宁市', '青秀区', 108.494, 22.785],
  ['460106', '海南省', '海口市', '龙华区', 110.328, 20.031],
  ['500103', '重庆市', '', '渝中区', 106.568, 29.552],
  ['510107', '四川省', '成都市', '武侯区', 104.043, 30.641],
  ['520102', '贵州省', '贵阳市', '南明区', 106.714, 26.567],
  ['530102', '云南省', '昆明市', '五华区', 102.707, 25.043],
  ['540102', '西藏自治区', '拉萨市', '城关区', 91.14, 29.654],
  ['610113', '陕西省', '西安市', '雁塔区', 108.948, 34.222],
  ['620102', '甘肃省', '兰州市', '城关区', 103.825, 36.057],
  ['630104', '青海省', '西宁市', '城西区', 101.765, 36.628],
  ['640104', '宁夏回族自治区', '银川市', '兴庆区', 106.288, 38.473],
  ['650102', '新疆维吾尔自治区', '乌鲁木齐市', '天山区', 87.631, 43.794],
];

const streets = ['建设路', '人民路', '解放大道', '创业街', '工业二路', '滨河东路', '新华街', '科技园路'];
const places = ['建材市场', '产业园', '地铁站', '商务中心', '体育公园', '物流园', '人民医院', '实验小学'];

type Point = [lng: number, lat: number];

const toPoint = (location = ''): Point => {
  const [lng = NaN, lat = NaN] = location.split(',').map(Number);
  return [lng, lat];
};

const isInChina = ([lng, lat]: Point) => lng > 73 && lng < 135.1 && lat > 18 && lat < 53.6;

/** The same point has the same address each time, and its neighbours live in the same street. */
function addressOf([lng, lat]: Point) {
  const distance = ([, , , , x, y]: District) =>
    Math.hypot((x - lng) * Math.cos((lat * Math.PI) / 180), y - lat);
  const [adcode, province, city, district] = minBy(districts, distance)!;
  const street = streets[(Math.floor(lng * 50) + Math.floor(lat * 50)) % streets.length]!;
  const number = `${1 + (Math.round((lng + lat) * 10000) % 300)}号`;
  return { adcode, province, city, district, street, number };
}

/** The service gives an empty list for what it doesn't know. */
const orEmpty = (text: string) => text || [];

function regeocode(point: Point) {
  if (!isInChina(point))
    return { formatted_address: [], addressComponent: { province: [], city: [], adcode: [] } };
  const { adcode, province, city, district, street, number } = addressOf(point);
  return {
    formatted_address: province + city + district + street + number,
    addressComponent: { province, city: orEmpty(city), district, adcode, streetNumber: { street, number } },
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
