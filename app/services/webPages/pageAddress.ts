import { H5_ROUTE_BASENAME, WEB_BASE_URL } from '@/config/env';

export const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/**
 * Normalises an address, so that all systems parse it alike. Paths stay as they are. Check and use the same, normalised
 * address: an iPhone takes `https://our-host\@another` for an address of the other host.
 */
export const normalizeAddress = (address: string) =>
  URL.canParse(address) ? new URL(address).href : address;

export const isAddress = (uri: string) => /^https?:\/\//i.test(uri);

/** The full address of a page. Paths belong to the admin web site. */
export const pageAddress = (uri: string) =>
  isAddress(uri) ? uri : `${WEB_BASE_URL}/${H5_ROUTE_BASENAME}${uri}`;

/**
 * Builds the path of an admin page. The values are URL-encoded, so they can't change the path:
 *
 *   $push('CustomWebView', { uri: pagePath`/fee/detail/${feeId}?type=${type}` })
 */
export const pagePath = (parts: TemplateStringsArray, ...values: (string | number | undefined)[]) =>
  parts.reduce((path, part, index) => path + encodeURIComponent(values[index - 1] ?? '') + part);

/** The path that identifies an admin page: without the host, the query and the fragment. */
export const barePath = (uri: string) =>
  pageAddress(uri)
    .replace(/^\w+:\/\/[^/?#]*|[?#].*$/gs, '')
    .replace(`/${H5_ROUTE_BASENAME}`, '');
