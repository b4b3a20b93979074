declare module '@/api/Calls' {
  interface Calls {
    'business.getCostList': () => CostCatalogEntry[];
  }
}

/** An entry of our cost catalog. */
export interface CostCatalogEntry {
  id: string;
  name: string;
  /** UNNEEDED: the cost has no amount. */
  priceStatus: 'NEED' | 'UNNEEDED';
  status: string;
  /** Every new opportunity has the PRESET costs. The others are for risks, and can be added. */
  presetType: string;
}

/** One cost of an opportunity, and who bears it. */
export interface CostRow {
  costId?: string;
  /** The id of the opportunity; only stored costs have it. */
  businessId?: string;
  costName?: string;
  /** Who bears the cost: PARTY_B is the customer, PARTY_A our company. */
  undertakeObject?: string;
  /** Stored costs have the same code here, and its label below. */
  undertakeObjectCode?: string;
  undertakeObjectDesc?: string;
  /** In yuan, as typed; -1 for a cost without an amount. */
  money?: number | string | null;
  priceStatus?: string;
  /** The time at which the user added the cost, in milliseconds. Costs that were there from the start have none. */
  key?: number;
}
