interface PlaceNames {
  addressTitle?: string | null;
  address?: string | null;
}

/** 万达广场（建设路1号）; a place that is called by its street is that alone. */
export function addressText({ addressTitle, address }: PlaceNames = {}): string {
  const street = address?.trim();
  if (!street || !addressTitle) return addressTitle || street || '';
  return street.startsWith(addressTitle) ? street : `${addressTitle}（${street}）`;
}

/** The same, for components that ask for it by a hook. @public */
export const useFormatAddress = () => formatter;

const formatter = { formatAddress: addressText };
