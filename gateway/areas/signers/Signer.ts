import type { RealNameAuth } from '../enterprises/Enterprise';
import { personName } from '../../model/names';
import { Records } from '../../model/Records';

/** Somebody who signs contracts, for an enterprise or for themself. */
export interface Signer {
  id: string;
  name: string;
  mobile: string;
  idCardNumber?: string;
  realNameAuth: RealNameAuth;
}

/** The identity card number of somebody who was born in Shanghai between 1965 and 1994. */
function idCardNumber(number: number): string {
  const district = 3101 * 100 + 10 + (number % 8);
  const birthday = `${1965 + (number % 30)}0${1 + (number % 9)}${10 + (number % 19)}`;
  return `${district}${birthday}${100 + number * 7}X`;
}

/** The index of the first signer who signs for a merchant. */
const MERCHANTS = 60;

/** Sample signers. Every fourth one is verified. Some signers of customers have no identity card number yet. */
export const signerRecords = () =>
  new Records<Signer>(
    700001,
    Array.from({ length: 70 }, (_, index) => ({
      name: personName(index),
      mobile: String(13916000000 + index * 79193),
      idCardNumber: index % 6 === 5 && index < MERCHANTS ? undefined : idCardNumber(index),
      realNameAuth: index % 4 === 0 ? 'VERIFIED' : 'UN_VERIFIED',
    })),
  );
