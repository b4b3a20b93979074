const SHOWN = ['application/pdf', 'image/jpeg', 'image/png', 'image/gif', 'image/webp', 'image/bmp'];

/**
 * Uploaded files can contain scripts, which would run with the app's rights if a browser opened them. So only PDFs and
 * bitmaps keep their type. Browsers download anything else instead of showing it. If the server sends a list of types,
 * browsers use the last one, so only a single known type is accepted.
 */
export function safeMediaType(type: string): string {
  const [essence = ''] = type.split(';');
  return SHOWN.find(shown => shown === essence.trim().toLowerCase()) ?? 'application/octet-stream';
}
