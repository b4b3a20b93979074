import type { Position } from '@/platform/phoneLocation';
import type { Point } from '@/services/places/mapServices';

/** Converts stored coordinates, which may be texts. Returns undefined if they are missing or 0. */
export function toPosition({ latitude, longitude }: Partial<Point> = {}): Position | undefined {
  const position = { latitude: Number(latitude), longitude: Number(longitude) };
  return position.latitude && position.longitude ? position : undefined;
}
