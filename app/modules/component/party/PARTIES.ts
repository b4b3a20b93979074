import type { FilterType } from '@/stores/filterStore';

interface PartySide {
  /** What texts call whoever stands on this side. */
  word: string;
  bdTitle: string;
  /** The fields of a record that say who its BD is. */
  bdId: string;
  bdName: string;
  /** The regions in which the BDs of this side work. */
  region: FilterType;
  /** The field of a record or query that says whose it is. */
  idKey: string;
}

/**
 * Both sides of the business: who leases machines, and who owns them. The names are the server's, which also stand in
 * the parameters of screens (`orderType`) and in paths. What only one feature tells apart stands there.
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

/** Screens are told the merchants' side by several names: it is all but "customer". */
export const sideOf = (name = 'customer'): SideName => (name === 'customer' ? 'customer' : 'tenant');
