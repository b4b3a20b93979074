import type { MapCamera } from '../MapCanvas';
import type { Position } from '../phoneLocation';

export interface Pixel {
  x: number;
  y: number;
}

/** The width of the whole world at a zoom level, in pixels. */
const earthWidth = (zoom: number) => 256 * 2 ** zoom;

/** Projects a point onto the map of the whole world at a zoom level. */
export function toPixel({ latitude, longitude }: Position, zoom: number): Pixel {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return {
    x: (longitude / 360 + 0.5) * earthWidth(zoom),
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * earthWidth(zoom),
  };
}

export function positionOf({ x, y }: Pixel, zoom: number): Position {
  const north = Math.PI * (1 - (2 * y) / earthWidth(zoom));
  return {
    latitude: (Math.atan(Math.sinh(north)) * 180) / Math.PI,
    longitude: (x / earthWidth(zoom) - 0.5) * 360,
  };
}

/** The camera after the map was dragged by this many pixels. */
export function pan({ target, zoom }: MapCamera, by: Pixel): MapCamera {
  const { x, y } = toPixel(target, zoom);
  return { target: positionOf({ x: x - by.x, y: y - by.y }, zoom), zoom };
}
