/** Browsers decide by themselves which pages to preload. */
export const PreloadedPage = (_page: { uri: string }) => null;
