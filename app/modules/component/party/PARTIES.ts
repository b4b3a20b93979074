import type { FilterType } from '@/stores/filterStore';

interface PartySide {
  /** What the app's texts call a party on this side. */
  word: string;
  bdTitle: string;
  /** The fields of a record with the id and name of its BD. */
  bdId: string;
  bdName: string;
  /** The regions in which the BDs of this side work. */
  region: FilterType;
  /** The field of a record or query with the party's id. */
  idKey: string;
}

/**
 * Both sides of the business: customers, who lease machines, and merchants (`tenant`), who own them. The names are the
 * server's, and are also used in paths and in the parameters of screens (`orderType`). Differences that matter to a
 * single feature are declared there.
 */
export const PARTIES = {
  customer: {
    word: '客户',
    bdTitle: '客户BD',
    bdId: 'salesBdId',
    bdName: 'salesBdName',
    region: 'SALES',
    idKey: 'customerId',
  },
  tenant: {
    word: '商户',
    bdTitle: '商户BD',
    bdId: 'merchantsBdId',
    bdName: 'merchantsBdName',
    region: 'MERCHANTS',
    idKey: 'tenantId',
  },
} as const satisfies Record<string, PartySide>;

export type SideName = keyof typeof PARTIES;

/** The merchants' side has several names in the parameters of screens: any name but "customer" means it. */
export const sideOf = (name = 'customer'): SideName => (name === 'customer' ? 'customer' : 'tenant');
