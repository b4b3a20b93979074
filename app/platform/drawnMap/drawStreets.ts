import type { MapCamera } from '../MapCanvas';
import { type Pixel, toPixel } from './mercator';

const GROUND = '#f3f1ec';
const PARK = '#d3ead0';
const WATER = '#b9dcf2';
const HOUSES = '#e8e4dc';
const STREET = '#ffffff';
const AVENUE = '#ffe2a0';

/** A random number from 0 to 1 that is always the same for the same seeds, so that blocks don't change their look. */
function chance(...seeds: number[]): number {
  const sum = seeds.reduce((total, seed, index) => total + seed * (index ? 78.233 : 12.9898), 0);
  const value = Math.sin(sum) * 43758.5453;
  return value - Math.floor(value);
}

/** The size of a block in pixels. Streets deviate from it a little, and every fourth one is an avenue. */
const BLOCK = 120;
const streetAt = (index: number) => (index + 0.36 * chance(index)) * BLOCK;
const widthOf = (index: number) => (index % 4 === 0 ? 14 : 7);

/** Draws a town that is endless in all directions. Houses only appear at higher zoom levels. */
export function drawStreets(
  context: CanvasRenderingContext2D,
  { target, zoom }: MapCamera,
  size: Pixel,
): void {
  const middle = toPixel(target, zoom);
  const left = middle.x - size.x / 2;
  const top = middle.y - size.y / 2;
  const columns = range(left, size.x);
  const rows = range(top, size.y);

  context.fillStyle = GROUND;
  context.fillRect(0, 0, size.x, size.y);

  for (const column of columns) {
    for (const row of rows) {
      const kind = chance(column, row);
      const x = streetAt(column) - left;
      const y = streetAt(row) - top;
      const width = streetAt(column + 1) - streetAt(column);
      const height = streetAt(row + 1) - streetAt(row);
      if (kind < 0.12) fill(context, kind < 0.04 ? WATER : PARK, x, y, width, height);
      else if (zoom >= 14) drawHouses(context, kind, x, y, width, height);
    }
  }
  for (const index of [...columns, columns.at(-1)! + 1]) {
    fill(context, ground(index), streetAt(index) - left - widthOf(index) / 2, 0, widthOf(index), size.y);
  }
  for (const index of [...rows, rows.at(-1)! + 1]) {
    fill(context, ground(index), 0, streetAt(index) - top - widthOf(index) / 2, size.x, widthOf(index));
  }
}

const ground = (index: number) => (index % 4 === 0 ? AVENUE : STREET);

function range(from: number, length: number): number[] {
  const first = Math.floor(from / BLOCK) - 1;
  return Array.from({ length: Math.ceil(length / BLOCK) + 3 }, (_, step) => first + step);
}

function fill(
  context: CanvasRenderingContext2D,
  color: string,
  ...box: [number, number, number, number]
): void {
  context.fillStyle = color;
  context.fillRect(...box);
}

function drawHouses(
  context: CanvasRenderingContext2D,
  kind: number,
  x: number,
  y: number,
  width: number,
  height: number,
): void {
  const across = 1 + Math.round(kind * 2);
  const gap = 12;
  const house = (width - gap) / across - gap;
  for (let index = 0; index < across; index++) {
    const depth = (height - 2 * gap) * (0.55 + 0.45 * chance(kind, index));
    fill(context, HOUSES, x + gap + index * (house + gap), y + gap, house, depth);
  }
}
