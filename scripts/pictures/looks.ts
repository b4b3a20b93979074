import { icon, ICON_GRID, type Weight } from './icon';
import { lettering } from './lettering';
import { alert, grey, type Hue, ink, white } from './palette';
import { flatSvg, gradient, place, round, svg } from './svg';

const FLAT_SIZE = 24;

/** An icon in one colour. */
export function flat(name: string, colour = ink, weight: Weight = 'regular'): string {
  return flatSvg(FLAT_SIZE, FLAT_SIZE, `0 0 ${ICON_GRID} ${ICON_GRID}`, colour, icon(name, weight));
}

/** A solid icon without the margin of the others, for badges and check marks that must fill their box. */
export function mark(name: string, colour: string, weight: Weight = 'fill'): string {
  const margin = 22;
  const side = ICON_GRID - 2 * margin;
  return flatSvg(FLAT_SIZE, FLAT_SIZE, `${margin} ${margin} ${side} ${side}`, colour, icon(name, weight));
}

/** An icon of the dark pop-over menus, which show it 13 units wide. */
export const menu = (name: string) => flat(name, white, 'bold');

/** The placeholder for a photo that is missing or still loading. */
export function placeholder(name: string, colour: string): string {
  return svg(
    120,
    120,
    '<rect width="120" height="120" fill="#F1F3F5"/>',
    centred(icon(name), 60, 60, 52, colour),
  );
}

/** A white icon on a coloured tile: the entries of the workbench and the choices of a form. */
export const tile = (name: string, hue: Hue) => iconOnTile(name, hue, { size: 48, corner: 15, iconSize: 28 });

/** A white icon on a coloured disc, for cards without a portrait. */
export const disc = (name: string, hue: Hue) => iconOnTile(name, hue, { size: 44, corner: 22, iconSize: 24 });

interface Tile {
  size: number;
  corner: number;
  iconSize: number;
}

function iconOnTile(name: string, [from, to]: Hue, { size, corner, iconSize }: Tile): string {
  return svg(
    size,
    size,
    gradient('ground', { from, to }),
    `<rect width="${size}" height="${size}" rx="${corner}" fill="url(#ground)"/>`,
    centred(icon(name, 'fill'), size / 2, size / 2, iconSize, white),
  );
}

/** The picture on an empty or failed page: a grey object, and a small red sign that shows the reason. */
export function scene(thing: string, sign: string): string {
  return svg(
    120,
    120,
    '<ellipse cx="60" cy="101" rx="46" ry="8" fill="#EEF0F4"/>',
    '<circle cx="60" cy="54" r="42" fill="#F5F6F9"/>',
    '<circle cx="16" cy="36" r="3" fill="#FFD9CF"/><circle cx="108" cy="70" r="2.5" fill="#DDE1E8"/><circle cx="100" cy="18" r="4" fill="#E8EBF0"/>',
    centred(icon(thing, 'duotone'), 60, 60, 76, '#B4BBC7'),
    `<circle cx="90" cy="88" r="15" fill="${white}"/>`,
    centred(icon(sign, 'fill'), 90, 88, 30, alert),
  );
}

/** A rubber stamp, slightly turned. Nothing in it is filled, so the text under it stays readable. */
export function stamp(words: string, colour: string): string {
  const arcs = (radius: number) => {
    const reach = round(Math.sqrt(radius ** 2 - 11.5 ** 2));
    const [left, right] = [39 - reach, 39 + reach];
    return `<path d="M${left} 22.5 A${radius} ${radius} 0 0 1 ${right} 22.5 M${left} 45.5 A${radius} ${radius} 0 0 0 ${right} 45.5"/>`;
  };
  return svg(
    78,
    68,
    '<g transform="rotate(-14 39 34)" opacity="0.8">',
    `<g fill="none" stroke="${colour}" stroke-width="1.5"><rect x="4" y="22.5" width="70" height="23" rx="4"/>${arcs(31)}${arcs(27)}</g>`,
    lettering(words, 39, 34, 20, colour, 10),
    '</g>',
  );
}

/** Two small triangles, one of them highlighted. */
export function sortArrows(lit: 'up' | 'down'): string {
  const arrow = (name: string, y: number, on: boolean) =>
    place(icon(name, 'fill'), 0, y, 1, on ? alert : grey);
  return flatSvg(
    FLAT_SIZE,
    FLAT_SIZE,
    `0 0 ${ICON_GRID} ${ICON_GRID}`,
    grey,
    arrow('caret-up', -52, lit === 'up') + arrow('caret-down', 52, lit === 'down'),
  );
}

export function centred(shapes: string, x: number, y: number, size: number, colour: string): string {
  return place(shapes, x - size / 2, y - size / 2, size / ICON_GRID, colour);
}
