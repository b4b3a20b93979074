interface PlaceNames {
  addressTitle?: string | null;
  address?: string | null;
}

/** 万达广场（建设路1号）; a place without a name of its own is called by its street. */
export const addressText = ({ addressTitle, address }: PlaceNames = {}): string =>
  addressTitle && address && addressTitle !== address
    ? `${addressTitle}（${address}）`
    : addressTitle || address || '';

/** The same, for components that ask for it by a hook. */
export const useFormatAddress = () => formatter;

const formatter = { formatAddress: addressText };
