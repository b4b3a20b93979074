import { lettering } from './lettering';
import { red, white } from './palette';
import { gradient, place, svg } from './svg';

/** A digger's arm over a wave, on a field 100 wide and high. */
const EMBLEM = [
  '<path d="M24 67 L39 27 L70 37" fill="none" stroke="#FFFFFF" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>',
  '<path d="M70 37 L73 49" fill="none" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round"/>',
  '<path d="M59 50 L83 46 C86 58 80 67 70 67 C64 67 60 64 58 60 C56 57 56 52 59 50 Z" fill="#FFFFFF"/>',
  '<circle cx="39" cy="27" r="2.6" fill="#E63A05"/>',
  '<path d="M17 81 C23 75 28 75 33.5 81 C39 87 44.500 87 50 81 C55.500 75 61 75 66.500 81 C72 87 77 87 83 81" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity="0.85"/>',
].join('');

const FIELD = gradient('field', { from: '#F2551A', to: '#D92500' });

/** The app's logo on its own red field, with round corners or filling the square. */
export function logo(size: number, corner = 0.22): string {
  return svg(
    size,
    size,
    FIELD,
    `<rect width="${size}" height="${size}" rx="${size * corner}" fill="url(#field)"/>`,
    place(EMBLEM, 0, 0, size / 100, white),
  );
}

/** The emblem alone, small enough for the round mask that phones cut out of an adaptive icon. */
export function logoForeground(size: number): string {
  return svg(size, size, place(EMBLEM, size * 0.22, size * 0.21, (size * 0.56) / 100, white));
}

/** Logo and name side by side. */
export function wordmark(name: string): string {
  return svg(
    128,
    36,
    FIELD,
    '<rect x="14" y="2" width="32" height="32" rx="7" fill="url(#field)"/>',
    place(EMBLEM, 14, 2, 0.32, white),
    lettering(name, 84, 18, 36, red, 8),
  );
}
