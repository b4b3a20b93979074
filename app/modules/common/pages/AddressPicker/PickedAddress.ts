import type { MapAddress } from '@/services/places/MapAddress';

/** What callers open the page with: an address they were given by it, or what they know of one. */
export interface DefaultAddress extends Partial<MapAddress> {
  city?: string;
  code?: string | number;
}

export type PickedAddress = MapAddress | DefaultAddress;

/** A city to search in, as the city picker hands it over. */
export interface MapCity {
  name?: string;
  code?: string | number;
  lat?: string | number;
  lng?: string | number;
  /** Some records name their coordinates this way. */
  cityLat?: string | number;
  cityLng?: string | number;
}
