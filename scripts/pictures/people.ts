import { icon } from './icon';
import { centred } from './looks';
import { red, white } from './palette';
import { gradient, svg } from './svg';

/** Someone in a hard hat and a safety vest. */
export function avatar(): string {
  return svg(
    64,
    64,
    gradient('sky', { from: '#FFE9DC', to: '#FFC9AE' }),
    '<rect width="64" height="64" fill="url(#sky)"/>',
    '<path d="M10 64 C10 50 20 44 32 44 C44 44 54 50 54 64 Z" fill="#F2551A"/>',
    '<path d="M22 46 L27 64 L22 64 L17 48.500 Z M42 46 L37 64 L42 64 L47 48.500 Z" fill="#FFE27A"/>',
    '<path d="M27 38 L37 38 L37 45 C37 49 27 49 27 45 Z" fill="#EBA883"/>',
    '<path d="M21 26 L43 26 L43 31 C43 38 38 42.500 32 42.500 C26 42.500 21 38 21 31 Z" fill="#F9C4A2"/>',
    '<path d="M19 25 C19 17 24.500 12 32 12 C39.500 12 45 17 45 25 Z" fill="#FFC53D"/>',
    '<path d="M29.500 11 L34.500 11 L34.500 21 L29.500 21 Z" fill="#F2A200"/>',
    '<rect x="15.500" y="24" width="33" height="4" rx="2" fill="#F2A200"/>',
    '<circle cx="27.500" cy="32.500" r="1.400" fill="#5B3A29"/><circle cx="36.500" cy="32.500" r="1.400" fill="#5B3A29"/>',
    '<path d="M29 37 C30.500 38.600 33.500 38.600 35 37" fill="none" stroke="#B4684A" stroke-width="1.300" stroke-linecap="round"/>',
  );
}

const PORTRAIT = [
  '<rect x="16" y="22" width="70" height="7" rx="3.500" fill="#B9D0F5"/><rect x="16" y="38" width="52" height="7" rx="3.500" fill="#B9D0F5"/>',
  '<rect x="16" y="54" width="62" height="7" rx="3.500" fill="#B9D0F5"/><rect x="16" y="92" width="148" height="7" rx="3.500" fill="#B9D0F5"/>',
  '<rect x="112" y="18" width="52" height="62" rx="4" fill="#D3E2FA"/>',
  '<circle cx="138" cy="41" r="12" fill="#9DBDF0"/><path d="M117 80 C117 65 126 58 138 58 C150 58 159 65 159 80 Z" fill="#9DBDF0"/>',
].join('');

const EMBLEM = [
  '<circle cx="34" cy="36" r="18" fill="#F4A08C"/><circle cx="34" cy="36" r="13.500" fill="#FBD9D0"/>',
  '<path d="M34 26 L36.900 32.500 L43.900 33.200 L38.600 37.900 L40.200 44.800 L34 41.200 L27.800 44.800 L29.400 37.900 L24.100 33.200 L31.100 32.500 Z" fill="#E2654A"/>',
  '<rect x="66" y="22" width="92" height="9" rx="4.500" fill="#B9D0F5"/><rect x="66" y="40" width="66" height="9" rx="4.500" fill="#B9D0F5"/>',
  '<rect x="16" y="76" width="98" height="7" rx="3.500" fill="#B9D0F5"/><rect x="16" y="92" width="124" height="7" rx="3.500" fill="#B9D0F5"/>',
].join('');

/** A blank identity card that asks for a photo of this side. */
export function idCard(side: 'portrait' | 'emblem'): string {
  return svg(
    180,
    118,
    '<rect width="180" height="118" rx="8" fill="#E8F0FD"/>',
    side === 'portrait' ? PORTRAIT : EMBLEM,
    `<circle cx="90" cy="59" r="21" fill="${red}"/>`,
    centred(icon('camera', 'fill'), 90, 59, 25, white),
  );
}
