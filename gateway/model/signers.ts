import type { RealNameAuth } from './enterprises';
import { personName } from './names';
import { Records } from './Records';

/** Somebody who signs contracts, for an enterprise or for themself. */
export interface Signer {
  id: string;
  name: string;
  mobile: string;
  idCardNumber?: string;
  realNameAuth: RealNameAuth;
}

export const signerRecords = () =>
  new Records<Signer>(
    700001,
    Array.from({ length: 60 }, (_, number) => ({
      name: personName(number),
      mobile: String(13916000000 + number * 79193),
      idCardNumber:
        number % 4 === 3
          ? undefined
          : `3101${10 + (number % 8)}${1965 + (number % 30)}0${1 + (number % 9)}${10 + (number % 19)}${100 + number * 7}X`,
      realNameAuth: number % 4 === 0 ? 'VERIFIED' : 'UN_VERIFIED',
    })),
  );
