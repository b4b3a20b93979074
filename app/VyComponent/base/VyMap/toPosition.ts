import type { Position } from '@/platform/phoneLocation';
import type { Point } from '@/services/places/mapServices';

/** A point that can be shown. Records hold coordinates as numbers or texts, and 0 where they have none. */
export function toPosition({ latitude, longitude }: Partial<Point> = {}): Position | undefined {
  const position = { latitude: Number(latitude), longitude: Number(longitude) };
  return position.latitude && position.longitude ? position : undefined;
}
