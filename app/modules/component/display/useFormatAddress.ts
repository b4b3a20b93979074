interface PlaceNames {
  addressTitle?: string | null;
  address?: string | null;
}

/** 万达广场（建设路1号）; a place that is called by its street is that alone. */
export function addressText({ addressTitle, address }: PlaceNames = {}): string {
  if (!address || !addressTitle) return addressTitle || address || '';
  return address.startsWith(addressTitle) ? address : `${addressTitle}（${address}）`;
}

/** The same, for components that ask for it by a hook. */
export const useFormatAddress = () => formatter;

const formatter = { formatAddress: addressText };
