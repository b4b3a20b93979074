import { personName } from '../../model/names';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import type { Merchant } from '../merchants/Merchant';

/** A person who operates the machines of merchants. */
export interface MachineOperator {
  id: string;
  name: string;
  phone: string;
  idCardNumber: string;
  realNameAuth: 'UN_VERIFIED' | 'VERIFIED' | 'ALREADY_CREATED_ACCOUNT';
  tenantIds: string[];
  idCardFront?: string;
  idCardBack?: string;
  credentials: { credentialsFileId: string; credentialsUrl: string }[];
}

const AUTH = ['VERIFIED', 'UN_VERIFIED', 'ALREADY_CREATED_ACCOUNT'] as const;

const pictureOf = (text: string) => samplePicture(text)[0]!.url!;

/** The indices of an operator's merchants. Extra operators work for merchant 3, whose four machines need one each. */
const places = (number: number, merchants: number) =>
  number ? [number < 14 ? number % merchants : 3] : [2, 0, 5];

/** Sample operators for each merchant. Verified ones have pictures of their identity card and licence. */
export const machineOperatorRecords = (merchants: Merchant[]) =>
  new Records<MachineOperator>(
    550001,
    Array.from({ length: 16 }, (_, index) => {
      const realNameAuth = AUTH[index % AUTH.length]!;
      return {
        name: personName(200 + index),
        phone: `1370000${String(1001 + index)}`,
        idCardNumber: `3101041985${String(101 + index).padStart(4, '0')}${String(101 + index)}2`,
        realNameAuth,
        tenantIds: places(index, merchants.length).map(place => merchants[place]!.id),
        credentials:
          realNameAuth === 'VERIFIED'
            ? [{ credentialsFileId: `licence${index}`, credentialsUrl: pictureOf('操作证') }]
            : [],
        ...(realNameAuth === 'VERIFIED' && {
          idCardFront: pictureOf('身份证人像面'),
          idCardBack: pictureOf('身份证国徽面'),
        }),
      };
    }),
  );
