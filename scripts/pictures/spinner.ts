import { gif } from './gif';

const SIZE = 72;
const DOTS = 12;
const SHADES = 12;
const DARK = 0x55;

/** A circle of white dots that rotates, for dark backgrounds. */
export function spinner(): Buffer {
  const step = (255 - DARK) / (SHADES - 1);
  const shades = Array.from({ length: SHADES }, (_, shade) => Math.round(DARK + shade * step));
  const palette = [[0, 0, 0] as const, ...shades.map(shade => [shade, shade, shade] as const)];
  const frames = Array.from({ length: DOTS }, (_, turn) => frame(turn));
  return gif({ size: SIZE, palette, frames, delay: 8 });
}

function frame(turn: number): Uint8Array {
  const pixels = new Uint8Array(SIZE * SIZE);
  for (let dot = 0; dot < DOTS; dot++) {
    const angle = (dot / DOTS) * 2 * Math.PI;
    const x = SIZE / 2 + Math.sin(angle) * SIZE * 0.38;
    const y = SIZE / 2 - Math.cos(angle) * SIZE * 0.38;
    const shade = SHADES - ((turn - dot + DOTS) % DOTS);
    fillDot(pixels, x, y, SIZE * 0.07, shade);
  }
  return pixels;
}

function fillDot(pixels: Uint8Array, x: number, y: number, radius: number, shade: number): void {
  for (let row = 0; row < SIZE; row++)
    for (let column = 0; column < SIZE; column++)
      if (Math.hypot(column + 0.5 - x, row + 0.5 - y) <= radius) pixels[row * SIZE + column] = shade;
}
