import type { Clue } from '@/modules/component/clue/clue';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { Divisions } from '@/services/places/divisions';
import type { MapPoint } from '@/services/places/GEO';
import type { MapAddress } from '@/services/places/MapAddress';

declare module '@/api/Calls' {
  interface Calls {
    'clue.details': (query: { id: string }) => ClueRecord;
    /** Returns the id of the new clue. */
    'clue.add': (form: ClueForm) => string;
    'clue.update': (form: ClueForm) => void;
    'clue.invalid': (form: { id: string; msg: string }) => void;
  }
}

/** The fields of a clue that the server stores as they are sent. */
export interface ClueBase {
  customerId: string;
  /** The person to call. */
  customerContacts: string;
  customerPhone: string;
  clueLevel?: string;
  /** When the machines are needed. */
  expiration: string;
  /** Where they are needed, and how to find it. */
  address: MapAddress;
  addressDescription?: string;
  /** An entry of the dictionary CLUE_CONSTRUCTION_TYPE. */
  constructionType?: string;
}

/** The request that saves a clue. The site's province, city and district are sent beside its `address`. */
export interface ClueForm extends ClueBase, Divisions {
  /** Only set for a clue that is already stored. */
  id?: string;
  deviceCategory: { deviceCategoryIds: string[]; deviceCategoryId: string; deviceAmount: number }[];
}

/** A number of machines of one category. */
export interface ClueDeviceDemand {
  /** The path in the category tree, from the top down. Missing if only the category's name is known. */
  deviceCategoryIds?: string[];
  deviceCategoryName?: string;
  deviceAmount?: number;
  /** The parameters that machines of this category have, such as 斗容量. */
  deviceParameters?: { id: string; name: string; unitId?: string; unit?: string }[];
}

/** A clue with all its details. */
export interface ClueRecord extends Clue, Divisions {
  id: string;
  cityName?: string;
  districtName?: string;
  customerId?: string;
  customerNature?: PartyNature;
  customerAddress?: string;
  clueLevelLabel?: string;
  salesBdId?: string;
  regionName?: string;
  address?: MapPoint & { address?: string };
  addressDescription?: string;
  constructionType?: string;
  constructionTypeLabel?: string;
  deviceCategory?: ClueDeviceDemand[];
  /** Why the clue was declared invalid. */
  msg?: string;
}

export const isPending = ({ clueStatus }: Clue): boolean => clueStatus === 'PENDING';
