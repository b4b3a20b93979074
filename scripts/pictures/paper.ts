import { lettering } from './lettering';
import { white } from './palette';
import { gradient, stretchySvg, svg } from './svg';

const RIBBON = {
  blue: { deep: '#5C97FF', light: '#B8D3FF' },
  yellow: { deep: '#FFB72B', light: '#FFE2A3' },
} as const;

/** The coloured edge above a card, which covers its lower half. */
export function ribbon(colour: keyof typeof RIBBON): string {
  const { deep, light } = RIBBON[colour];
  return stretchySvg(
    359,
    16,
    gradient('ribbon', { from: deep, to: light, end: [1, 0] }),
    '<path d="M0 16 L0 8 C0 3.500 3.500 0 8 0 L351 0 C355.500 0 359 3.500 359 8 L359 16 Z" fill="url(#ribbon)"/>',
  );
}

/** The same edge across the whole window. When stretched, it is also the background of a bill's header. */
export function fullRibbon(colour: keyof typeof RIBBON): string {
  const { deep, light } = RIBBON[colour];
  return stretchySvg(
    375,
    120,
    gradient('ribbon', { from: deep, to: light, end: [0, 1] }),
    '<rect width="375" height="120" fill="url(#ribbon)"/>',
  );
}

/** The name of a bill on a yellow band. */
export function billTitle(words: string): string {
  return svg(
    375,
    45,
    gradient('band', { from: '#FFC94D', to: '#FFB11F', end: [0, 1] }),
    '<rect width="375" height="45" fill="url(#band)"/>',
    '<path d="M96 22.500 L122 20.500 L122 24.500 Z M279 22.500 L253 20.500 L253 24.500 Z" fill="#8A4B00" opacity="0.6"/>',
    lettering(words, 187.5, 22.5, 23, '#7A4100', 6),
  );
}

/** The background of a payment code: coins and rays. */
export function paymentGround(): string {
  return svg(
    375,
    620,
    gradient('gold', { from: '#FFDC3D', to: '#FFC400', end: [0, 1] }),
    '<rect width="375" height="620" fill="url(#gold)"/>',
    `<g fill="${white}" opacity="0.160"><path d="M187 -40 L-60 200 L-60 330 Z"/><path d="M187 -40 L20 660 L150 660 Z"/><path d="M187 -40 L260 660 L390 660 Z"/><path d="M187 -40 L440 210 L440 340 Z"/></g>`,
    '<g fill="none" stroke="#FFFFFF" stroke-width="10" opacity="0.220"><circle cx="352" cy="96" r="44"/><circle cx="16" cy="470" r="58"/><circle cx="346" cy="586" r="34"/></g>',
  );
}

/** The part of a receipt that shows the amount, with rounded corners at the top and a perforated line. */
export function receiptBand(): string {
  return stretchySvg(
    345,
    140,
    `<path d="M0 140 L0 8 C0 3.500 3.500 0 8 0 L337 0 C341.500 0 345 3.500 345 8 L345 140 Z" fill="${white}"/>`,
    '<path d="M14 139 L331 139" fill="none" stroke="#E8E8E8" stroke-width="1" stroke-dasharray="6 4"/>',
  );
}

/** The torn lower edge of a receipt. */
export function receiptEdge(): string {
  const teeth = 23;
  const width = 345 / teeth;
  const edge = Array.from(
    { length: teeth },
    (_, tooth) => `L${(tooth + 0.5) * width} 6 L${(tooth + 1) * width} 0`,
  ).join(' ');
  return stretchySvg(345, 6, `<path d="M0 0 ${edge} Z" fill="${white}"/>`);
}
