declare module '@/api/Calls' {
  interface Calls {
    'business.getCostList': () => CostCatalogEntry[];
  }
}

/** An entry of the operator's cost catalog. */
export interface CostCatalogEntry {
  id: string;
  name: string;
  /** UNNEEDED: nobody enters an amount for it. */
  priceStatus: 'NEED' | 'UNNEEDED';
  status: string;
  /** PRESET costs stand on every new opportunity; the others are risks that can be added. */
  presetType: string;
}

/** One cost of an opportunity, and who bears it. */
export interface CostRow {
  costId?: string;
  /** The opportunity that a stored one belongs to. */
  businessId?: string;
  costName?: string;
  /** PARTY_B, the customer, or PARTY_A, the operator. */
  undertakeObject?: string;
  /** The bearer of a stored cost, and their name. */
  undertakeObjectCode?: string;
  undertakeObjectDesc?: string;
  /** In yuan, as typed; -1 for a cost without an amount. */
  money?: number | string | null;
  priceStatus?: string;
  /** When it was added, in milliseconds, if it was not there from the start. */
  key?: number;
}
