import { once } from 'es-toolkit';
import { divisions } from './divisions';

interface Division {
  /** Six digits. */
  code: string;
  name: string;
}

interface City extends Division {
  /** Name of the province. */
  province: string;
}

interface District extends City {
  /** Name of the city. */
  city: string;
}

/** A province, city or district. */
export type RegionEntry = Division & Partial<Pick<District, 'province' | 'city'>>;

/** Each municipality has a single city of the same name, which contains all its districts and counties. */
const MUNICIPALITIES = ['11', '12', '31', '50'];

/** These count as cities: prefectures, places governed directly by a province, and four county-level cities of 河北省. */
const isCity = (code: string) => code.endsWith('00') || code.startsWith('90', 2) || /^13068[1-4]$/.test(code);

/**
 * The built-in region table: provinces, the cities of a province by its code, the districts of a city by its code.
 * Places without cities or districts have no list. The table is built on first use, and shared: copy entries before
 * changing them.
 */
export const regionTable = once(() => {
  const provinceJson: Record<string, Division> = {};
  const cities: Record<string, City[] | undefined> = {};
  const districts: Record<string, District[] | undefined> = {};
  const cityNames: Record<string, string> = {};

  function addCity(code: string, name: string, province: Division): void {
    (cities[province.code] ??= []).push({ code, name, province: province.name });
    cityNames[code] = name;
  }

  for (const line of divisions.trim().split('\n')) {
    for (const [, end, name = ''] of line.slice(5).matchAll(/(\d\d)(\D+)/g)) {
      const code = line.slice(0, 4) + end;
      const inMunicipality = MUNICIPALITIES.includes(code.slice(0, 2));
      const province = provinceJson[`${code.slice(0, 2)}0000`];
      if (!province) {
        provinceJson[code] = { code, name };
        if (inMunicipality) addCity(`${code.slice(0, 2)}0100`, name, { code, name });
      } else if (isCity(code)) {
        addCity(code, name, province);
      } else {
        const city = inMunicipality ? `${code.slice(0, 2)}0100` : `${code.slice(0, 4)}00`;
        (districts[city] ??= []).push({ code, name, city: cityNames[city] ?? '', province: province.name });
      }
    }
  }
  return { provinceJson, provinces: Object.values(provinceJson), cities, districts };
});
