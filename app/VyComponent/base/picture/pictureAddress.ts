import { gatewayOrigin } from '@/platform/gatewayOrigin';

/**
 * The address to load a picture from, or undefined if this isn't one. Pictures on the phone and fresh uploads keep
 * their address. Those on a server are loaded by https, except from the local gateway, which only supports http.
 */
export function pictureAddress(uri: unknown): string | undefined {
  if (typeof uri !== 'string') return undefined;
  if (/^(https:\/\/|file:\/\/|blob:|data:image\/)/.test(uri) || uri.startsWith(`${gatewayOrigin}/`))
    return uri;
  return uri.startsWith('http://') ? uri.replace('http:', 'https:') : undefined;
}

/** Private files aren't displayed. Users press them to open them. */
export const isPrivateFile = (uri = '') => /type=PRIVATELY/.test(uri);
