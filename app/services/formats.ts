import { uniq } from 'es-toolkit';

interface RegionNames {
  provinceName?: string | null;
  cityName?: string | null;
  districtName?: string | null;
}

/**
 * A price with two decimals. Returns an empty text for 0, which is then shown as "-". For amounts that may be 0, use
 * `amountText`.
 * @public
 */
export function priceFormat(value?: number | string | null): string {
  if (!value) return '';
  const text = String(value);
  const decimals = text.split('.')[1];
  if (decimals === undefined) return `${text}.00`;
  return decimals.length >= 2 ? text : `${text}0`;
}

/** 13800000001 → 138****0001 */
export function phoneEncrypt<Phone extends string | null | undefined>(phone: Phone): Phone | string {
  return phone && phone.length > 4 ? `${phone.slice(0, 3)}****${phone.slice(-4)}` : phone;
}

/** The same, but only for numbers with exactly this many digits. Any other text stays as it is. */
export function hidePhoneNumberDigits(
  phone?: string | number | null,
  first = 3,
  hidden = 4,
  last = 4,
): string {
  const text = String(phone ?? '');
  if (!/^\d+$/.test(text) || text.length !== first + hidden + last) return text;
  return `${text.slice(0, first)}****${text.slice(first + hidden)}`;
}

/** 北京市东城区, 广东省广州市天河区: municipalities aren't repeated. */
export const divisionText = ({ provinceName, cityName, districtName }: RegionNames): string =>
  [provinceName, cityName !== provinceName && cityName, districtName].filter(Boolean).join('');

/** 广东省-广州市-天河区, 上海市-徐汇区 */
export const hyphenatedPlace = (...names: (string | null | undefined)[]): string =>
  uniq(names).filter(Boolean).join('-');

export const formatAddress = (region: RegionNames = {}, detail?: string | null): string | null =>
  detail ? divisionText(region) + detail : null;

/** The two most precise names: city and district, or province and city. */
export function formatCity({ provinceName, cityName, districtName }: RegionNames = {}): string {
  return (districtName ? [cityName, districtName] : [provinceName, cityName]).filter(Boolean).join('');
}

/** One part of a text: the first, the last, or the one at a position. */
export function formatString(text = '', separator = '-', which: 'first' | 'last' | number = 'last') {
  if (!text) return '';
  const parts = text.split(separator);
  if (which === 'first') return parts[0];
  return which === 'last' ? parts.at(-1) : parts[which];
}
