/** Browsers load pages ahead by their own rules. */
export const PreloadedPage = (_page: { uri: string }) => null;
