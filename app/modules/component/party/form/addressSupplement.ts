/** A stored address is one text: what the map says, a blank, and what the user added. */
export function splitAddress(address = ''): { place: string; supplement: string } {
  const blank = address.indexOf(' ');
  return blank < 0
    ? { place: address, supplement: '' }
    : { place: address.slice(0, blank), supplement: address.slice(blank + 1).trim() };
}

export const joinAddress = (place = '', supplement?: string | null): string =>
  [place, supplement?.trim()].filter(Boolean).join(' ');
