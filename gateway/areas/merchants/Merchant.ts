import type { MapAddress } from '@/services/places/MapAddress';
import { addresses, addressOf } from '../../model/addresses';
import { type Enterprise, isLessor } from '../enterprises/Enterprise';
import { Records } from '../../model/Records';
import type { Model } from '../../model/createModel';
import type { Signer } from '../signers/Signer';

/** Somebody who lets machines. */
export interface Merchant {
  id: string;
  property: 'ENTERPRISE' | 'PERSONAL';
  signerId: string;
  enterpriseId?: string;
  merchantsBdId: string;
  addr: MapAddress;
}

const BDS = ['1002', '1009', '1008'];

/** The lessors among the enterprises, and as many private owners. */
export const merchantRecords = (signers: Signer[], enterprises: Enterprise[]) => {
  const lessors = enterprises.filter(isLessor);
  return new Records<Merchant>(
    200001,
    signers.slice(60, 60 + 2 * lessors.length).map(({ id: signerId }, number) => {
      const enterprise = lessors[number];
      return {
        property: enterprise ? 'ENTERPRISE' : 'PERSONAL',
        signerId,
        enterpriseId: enterprise?.id,
        merchantsBdId: BDS[number % BDS.length]!,
        addr: enterprise ? addressOf(enterprise) : addresses[number]!,
      };
    }),
  );
};

export const merchantName = (model: Model, { enterpriseId, signerId }: Merchant): string =>
  enterpriseId ? model.enterprises.get(enterpriseId).name : model.signers.get(signerId).name;
