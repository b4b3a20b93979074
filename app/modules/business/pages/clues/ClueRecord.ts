import type { Clue } from '@/modules/component/clue/clue';
import type { Divisions } from '@/services/places/divisions';
import type { MapPoint } from '@/services/places/GEO';

/** So many machines of a category. */
export interface ClueDemand {
  /** From the top of the tree down. */
  deviceCategoryIds?: string[];
  deviceCategoryName?: string;
  deviceAmount?: number;
}

/** Everything there is to know about a clue. */
export interface ClueRecord extends Clue, Divisions {
  id: string;
  cityName?: string;
  districtName?: string;
  customerId?: string;
  customerAddress?: string;
  clueLevelLabel?: string;
  salesBdId?: string;
  regionName?: string;
  address?: MapPoint & { address?: string };
  addressDescription?: string;
  constructionType?: string;
  constructionTypeLabel?: string;
  deviceCategory?: ClueDemand[];
  /** Why it is worth nothing. */
  msg?: string;
}

export const isPending = ({ clueStatus }: Clue): boolean => clueStatus === 'PENDING';
