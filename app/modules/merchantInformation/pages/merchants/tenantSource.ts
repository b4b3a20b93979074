/** A source that is none of the listed ones is told in words. */
export const isOtherSource = (source?: unknown) => source === 'OTHERS';
