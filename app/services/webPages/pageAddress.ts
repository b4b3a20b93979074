import { H5_ROUTE_BASENAME, WEB_BASE_URL } from '@/config/env';

export const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/**
 * The address as all systems read it alike; a path stays as it is. What is checked has to be what is handed on: an iPhone
 * takes `https://our-host\@another` for one of the other host.
 */
export const normalizeAddress = (address: string) =>
  URL.canParse(address) ? new URL(address).href : address;

export const isAddress = (uri: string) => /^https?:\/\//i.test(uri);

/** Where a page is loaded from. A path is one of the admin web site's. */
export const pageAddress = (uri: string) =>
  isAddress(uri) ? uri : `${WEB_BASE_URL}/${H5_ROUTE_BASENAME}${uri}`;

/**
 * The path of an admin page. What is filled in is encoded, so it stays in its place whatever it holds:
 *
 *   $push('CustomWebView', { uri: pagePath`/fee/detail/${feeId}?type=${type}` })
 */
export const pagePath = (parts: TemplateStringsArray, ...values: (string | number | undefined)[]) =>
  parts.reduce((path, part, index) => path + encodeURIComponent(values[index - 1] ?? '') + part);

/** The path by which admin pages know each other: without site, query and place in the page. */
export const barePath = (uri: string) =>
  pageAddress(uri)
    .replace(/^\w+:\/\/[^/?#]*|[?#].*$/gs, '')
    .replace(`/${H5_ROUTE_BASENAME}`, '');
