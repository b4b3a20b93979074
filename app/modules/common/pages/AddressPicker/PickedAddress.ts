import type { MapAddress } from '@/services/places/MapAddress';

/** The address that the page starts with: one that it returned earlier, or whatever the caller knows. */
export interface DefaultAddress extends Partial<MapAddress> {
  city?: string;
  code?: string | number;
}

export type PickedAddress = MapAddress | DefaultAddress;

/** A city to search in, as returned by the city picker. */
export interface MapCity {
  name?: string;
  code?: string | number;
  lat?: string | number;
  lng?: string | number;
  /** Some cities have their coordinates in these fields instead. */
  cityLat?: string | number;
  cityLng?: string | number;
}
