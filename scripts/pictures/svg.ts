/**
 * A picture for phones, whose renderers can do less than a browser's. They don't support text, filters, style sheets or
 * patterns, and a tint changes only shapes that have an explicit colour.
 */
export function svg(width: number, height: number, ...shapes: string[]): string {
  return frame(width, height, `0 0 ${width} ${height}`, '', shapes);
}

/** A picture that fills whatever box it is stretched to. */
export function stretchySvg(width: number, height: number, ...shapes: string[]): string {
  return frame(width, height, `0 0 ${width} ${height}`, ' preserveAspectRatio="none"', shapes);
}

/** A picture in one colour that shows `viewBox` of its shapes. */
export function flatSvg(
  width: number,
  height: number,
  viewBox: string,
  colour: string,
  shapes: string,
): string {
  return frame(width, height, viewBox, ` fill="${colour}"`, [shapes]);
}

function frame(width: number, height: number, viewBox: string, more: string, shapes: string[]): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}"${more}>${shapes.join('')}</svg>\n`;
}

/** Shapes moved to x, y and scaled; `colour` fills those without a colour of their own. */
export function place(
  shapes: string,
  x: number,
  y: number,
  scale: number,
  colour: string,
  opacity = 1,
): string {
  const fade = opacity < 1 ? ` opacity="${opacity}"` : '';
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale)})" fill="${colour}"${fade}>${shapes}</g>`;
}

export interface Gradient {
  from: string;
  to: string;
  /** Where the gradient ends, as a share of the shape's box; it starts at the upper left. */
  end?: readonly [x: number, y: number];
}

export function gradient(id: string, { from, to, end: [x, y] = [1, 1] }: Gradient): string {
  return `<defs><linearGradient id="${id}" x1="0" y1="0" x2="${x}" y2="${y}"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;
}

export const round = (value: number) => Math.round(value * 1000) / 1000;
