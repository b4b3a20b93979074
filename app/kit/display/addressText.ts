interface PlaceNames {
  addressTitle?: string | null;
  address?: string | null;
}

/** Formats a place as 万达广场（建设路1号）. If the address begins with the place's name, only the address is shown. */
export function addressText({ addressTitle, address }: PlaceNames = {}): string {
  const street = address?.trim();
  if (!street || !addressTitle) return addressTitle || street || '';
  return street.startsWith(addressTitle) ? street : `${addressTitle}（${street}）`;
}

/** The same function, from a hook. @public */
export const useFormatAddress = () => formatter;

const formatter = { formatAddress: addressText };
