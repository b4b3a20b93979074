import { addresses } from '../../model/addresses';
import { time } from '../../model/clock';
import { personName } from '../../model/names';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import type { Merchant } from '../merchants/Merchant';
import type { Project } from '../projects/Project';

/** Somebody who drives the machines of merchants. */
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

/** Some for each merchant; who is verified has shown identity card and licence. */
export const machineOperatorRecords = (merchants: Merchant[]) =>
  new Records<MachineOperator>(
    550001,
    Array.from({ length: 14 }, (_, number) => {
      const realNameAuth = AUTH[number % AUTH.length]!;
      return {
        name: personName(200 + number),
        phone: `1370000${String(1001 + number)}`,
        idCardNumber: `3101041985${String(101 + number).padStart(4, '0')}${String(101 + number)}2`,
        realNameAuth,
        tenantIds: [merchants[number % merchants.length]!.id, ...(number === 0 ? [merchants[2]!.id] : [])],
        credentials:
          realNameAuth === 'VERIFIED'
            ? [{ credentialsFileId: `licence${number}`, credentialsUrl: pictureOf('操作证') }]
            : [],
        ...(realNameAuth === 'VERIFIED' && {
          idCardFront: pictureOf('身份证人像面'),
          idCardBack: pictureOf('身份证国徽面'),
        }),
      };
    }),
  );

/** A machine on a site, with who drives it. */
export interface OperatorJob {
  id: string;
  operatorId: string;
  tenantId: string;
  projectId: string;
  deviceName: string;
  serialNumber: string;
  status: 'WAITING_FOR_APPROACH' | 'COMPLETE_APPROACH' | 'COMPLETE_EXIT';
  begin: string;
  end: string;
}

const STATES = ['COMPLETE_APPROACH', 'WAITING_FOR_APPROACH', 'COMPLETE_EXIT'] as const;

/** The first operator has one in each state, all for the first merchant. */
export const operatorJobRecords = ([operator]: MachineOperator[], projects: Project[]) =>
  new Records<OperatorJob>(
    560001,
    STATES.map((status, number) => ({
      operatorId: operator!.id,
      tenantId: operator!.tenantIds[0]!,
      projectId: projects[number % addresses.length]!.id,
      deviceName: '中型挖掘机',
      serialNumber: `SN2024${String(number + 21)}`,
      status,
      begin: time(-20 * number),
      end: time(60 - 20 * number),
    })),
  );
