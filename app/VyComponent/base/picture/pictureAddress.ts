import { gatewayOrigin } from '@/platform/gatewayOrigin';

/**
 * Where a picture is loaded from: pictures on the phone and fresh uploads as they are, those of a server
 * over https. Only the local gateway speaks http. Nothing for what is no picture's address, whatever came instead.
 */
export function pictureAddress(uri: unknown): string | undefined {
  if (typeof uri !== 'string') return undefined;
  if (/^(https:\/\/|file:\/\/|blob:|data:image\/)/.test(uri) || uri.startsWith(`${gatewayOrigin}/`))
    return uri;
  return uri.startsWith('http://') ? uri.replace('http:', 'https:') : undefined;
}

/** A private file is opened by pressing it, not shown. */
export const isPrivateFile = (uri = '') => /type=PRIVATELY/.test(uri);
