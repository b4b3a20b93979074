import type { Clue } from '@/modules/component/clue/clue';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { Divisions } from '@/services/places/divisions';
import type { MapPoint } from '@/services/places/GEO';
import type { MapAddress } from '@/services/places/MapAddress';

declare module '@/api/Calls' {
  interface Calls {
    'clue.details': (query: { id: string }) => ClueRecord;
    /** Answers with the id of the new one. */
    'clue.add': (form: ClueForm) => string;
    'clue.update': (form: ClueForm) => void;
    'clue.invalid': (form: { id: string; msg: string }) => void;
  }
}

/** What is sent to save a clue. The region of the site stands beside its address. */
export interface ClueForm extends Divisions {
  /** Only of a clue that is there already. */
  id?: string;
  customerId: string;
  customerContacts: string;
  customerPhone: string;
  clueLevel?: string;
  expiration: string;
  address: MapAddress;
  addressDescription?: string;
  constructionType?: string;
  deviceCategory: { deviceCategoryIds: string[]; deviceCategoryId: string; deviceAmount: number }[];
}

/** So many machines of a category. */
export interface ClueDeviceDemand {
  /** From the top of the tree down; missing where only the name is known. */
  deviceCategoryIds?: string[];
  deviceCategoryName?: string;
  deviceAmount?: number;
  /** What there is to say of such machines. */
  deviceParameters?: { id: string; name: string; unitId?: string; unit?: string }[];
}

/** Everything there is to know about a clue. */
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
  /** Why it is worth nothing. */
  msg?: string;
}

export const isPending = ({ clueStatus }: Clue): boolean => clueStatus === 'PENDING';
