export interface CityItem {
  name?: string;
  code?: string | number;
  lat?: string | number;
  lng?: string | number;
  path?: string;
  /** Code of the province; empty for the municipalities. */
  province?: string | number;
  city?: string;
  index?: number;
  shortName?: string;
  sortLetters?: string;
  pinyin?: string;
}

type Row = [
  index: number,
  shortName: string,
  pinyin: string,
  lat: number,
  lng: number,
  code: string,
  provinceName?: string,
];

const ROWS: Row[] = [
  [887, '北京', 'Beijing', 39.910924547299565, 116.4133836971231, '110000'],
  [889, '上海', 'Shanghai', 31.235929042252014, 121.48053886017651, '310000'],
  [12, '广州', 'Guangzhou', 23.135336306695006, 113.27143134445974, '440100', '广东省'],
  [36, '深圳', 'Shenzhen', 22.548456637984177, 114.06455183658751, '440300', '广东省'],
  [17, '杭州', 'Hangzhou', 30.25308298169347, 120.21551180372168, '330100', '浙江省'],
  [7, '成都', 'Chengdu', 30.655821878416408, 104.08153351042463, '510100', '四川省'],
  [43, '武汉', 'Wuhan', 30.598466736400987, 114.31158155473231, '420100', '湖北省'],
  [888, '重庆', 'Chongqing', 29.568996245338923, 106.55843415537664, '500000'],
  [52, '郑州', 'Zhengzhou', 34.75343885045448, 113.63141920733915, '410100', '河南省'],
];

/** The cities that most users look for. */
export const hotCities = {
  prefix: '热门城市',
  list: ROWS.map(([index, shortName, pinyin, lat, lng, code, province]): CityItem => {
    const name = `${shortName}市`;
    return {
      index,
      name,
      shortName,
      sortLetters: pinyin.charAt(0),
      pinyin,
      lat,
      lng,
      path: province ? `${province}/${name}` : name,
      code,
      province: province ? `${code.slice(0, 2)}0000` : '',
      city: '',
    };
  }),
};
