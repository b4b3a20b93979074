import { readFileSync } from 'node:fs';

export type Weight = 'regular' | 'bold' | 'fill' | 'duotone';

/** The width and height of the grid that icons are drawn on. */
export const ICON_GRID = 256;

/** The shapes of an icon, without a colour of their own. */
export function icon(name: string, weight: Weight = 'regular'): string {
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = readFileSync(require.resolve(`@phosphor-icons/core/${weight}/${file}.svg`), 'utf8');
  return svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));
}
