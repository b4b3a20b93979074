import { regionTable } from '@/config/regions/regionTable';
import type { MapAddress } from '@/services/places/MapAddress';

const { districts } = regionTable();

/** An address in that district, in the format that the app's map page returns. */
function addressIn(
  district: string,
  lng: number,
  lat: number,
  addressTitle: string,
  address: string,
): MapAddress {
  const [city = '', entries = []] =
    Object.entries(districts).find(([, list]) => list?.some(({ code }) => code === district)) ?? [];
  const entry = entries.find(({ code }) => code === district);
  const names = [entry?.province ?? '', entry?.city ?? '', entry?.name ?? ''] as const;
  return {
    provinceCode: Number(`${district.slice(0, 2)}0000`),
    cityCode: Number(city),
    districtCode: Number(district),
    provinceName: names[0],
    cityName: names[1],
    districtName: names[2],
    path: names.join('/'),
    addressTitle,
    address,
    latitude: lat,
    longitude: lng,
    lat,
    lng,
  };
}

/** The addresses of sample customers, merchants and projects. */
export const addresses: MapAddress[] = [
  addressIn('310104', 121.4002, 31.1705, '宜山科创园', '宜山路1618号 3号楼'),
  addressIn('330106', 120.1302, 30.2793, '文三数码大厦', '文三路478号'),
  addressIn('440106', 113.3612, 23.1347, '天河软件园', '建中路50号'),
  addressIn('310115', 121.5998, 31.2053, '张江创业中心', '松涛路560号'),
  addressIn('320115', 118.8399, 31.9523, '江宁总部园', '天元中路126号'),
  addressIn('310112', 121.3815, 31.1129, '莘庄商务楼', '都市路5001号 12层'),
  addressIn('330109', 120.2642, 30.1837, '萧山建筑产业园', '市心中路819号 2号楼'),
  addressIn('440305', 113.9305, 22.5333, '南山智谷', '南海大道3688号'),
  addressIn('310113', 121.4894, 31.4053, '宝山钢贸城', '友谊路1588号'),
  addressIn('320508', 120.6172, 31.3365, '姑苏文创园', '人民路3188号'),
  addressIn('310117', 121.2275, 31.0322, '松江国际生态商务区', '人民北路1799弄'),
  addressIn('440605', 113.1428, 23.0288, '千灯湖金融广场', '桂澜北路6号'),
  addressIn('330108', 120.2119, 30.2084, '滨江物联网园', '江南大道3900号'),
  addressIn('310114', 121.2655, 31.3747, '嘉定新城大厦', '塔城路668号'),
];

/** The address in one line. A municipality is both province and city, and is named only once. */
export const fullAddress = ({ path, address }: MapAddress): string =>
  [...new Set(path.split('/')), address].join('');

/** Where a company is registered: in the district whose code is part of its credit code. */
export const addressOf = ({ unifiedSocialCreditCode }: { unifiedSocialCreditCode: string }): MapAddress =>
  addresses.find(({ districtCode }) => unifiedSocialCreditCode.startsWith(String(districtCode), 2)) ??
  addresses[0]!;
