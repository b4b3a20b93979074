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

/** Each has one city, named like itself, that holds all its districts and counties. */
const MUNICIPALITIES = ['11', '12', '31', '50'];

/** Prefectures, divisions that a province governs directly, and four cities that 河北省 counts among its own. */
const isCity = (code: string) => code.endsWith('00') || code.startsWith('90', 2) || /^13068[1-4]$/.test(code);

/**
 * The built-in region table: provinces, the cities of a province by its code, the districts of a city by its
 * code. Places without cities or districts have no list. It is read when first asked for; whoever wants to
 * change entries works on a copy.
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
