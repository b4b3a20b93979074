import { links } from '@/platform/links';

/** Opens the dialler with the number filled in. */
export function TEL(phone?: string | null): void {
  if (phone) links.open(`tel:${phone}`).catch(error => $warn('[TEL]', error));
}
