import { orderBy } from 'es-toolkit';
import type { VisitBase } from '@/modules/component/visit/visits';
import type { MapAddress } from '@/services/places/MapAddress';
import { date, time } from '../../model/clock';
import { personName } from '../../model/names';
import { Records } from '../../model/Records';
import type { Customer } from '../customers/Customer';
import { samplePicture } from '../files/samplePicture';
import type { Merchant } from '../merchants/Merchant';
import type { Project } from '../projects/Project';

export type VisitType = 'CUSTOMER' | 'TENANT' | 'PROJECT';

/** A visit to a customer, a merchant or a project. */
export interface Visit extends VisitBase {
  id: string;
  type: VisitType;
  /** The id of the customer, merchant or project that was visited, as the type says. */
  targetId: string;
  /** The project that a visit to a customer was about. */
  projectId?: string;
  creatorId: string;
  visitTime: string;
  /** An entry of the dictionary VISIT_MODE. */
  visitMode: string;
  /** Entries of the dictionary for this type of visit. For merchants, the ids of sub-purposes. */
  purposes: string[];
  summary: string;
}

type Talk = Pick<Visit, 'visitMode' | 'purposes' | 'summary'>;

const talks: Record<VisitType, Talk[]> = {
  CUSTOMER: [
    {
      visitMode: 'VISIT',
      purposes: ['SERVICE', 'DEMAND'],
      summary: '客户下月有新工地开工，预计需要3台挖掘机，已留下报价单。',
    },
    { visitMode: 'PHONE', purposes: ['DEMAND'], summary: '电话确认进场时间推迟一周，设备型号不变。' },
    { visitMode: 'VISIT', purposes: ['SIGN'], summary: '与负责人当面核对合同条款，对方要求月结。' },
  ],
  TENANT: [
    {
      visitMode: 'VISIT',
      purposes: ['11', '21'],
      summary: '现场核实2台汽车吊，证件齐全，可以下周起租。',
    },
    { visitMode: 'WECHAT', purposes: ['22'], summary: '对方发来新购设备的照片和合格证。' },
  ],
  PROJECT: [
    { visitMode: 'VISIT', purposes: ['PROGRESS'], summary: '基坑开挖过半，下月开始主体施工。' },
    { visitMode: 'VISIT', purposes: ['SITE', 'DEMAND'], summary: '东门道路可进25吨汽车吊，需提前一天报备。' },
  ],
};

/** Visits in person have a location and a picture. */
const seenAt = ({ address, addressTitle, lat, lng }: MapAddress): Partial<Visit> => ({
  addressModel: { address, addressTitle, lat, lng, latitude: lat, longitude: lng },
  pictures: samplePicture(addressTitle),
});

/** Today's visits were made just now. On earlier days the times differ, as nobody is in two places at once. */
function visitedAt(targetId: string, daysAgo: number): string {
  if (!daysAgo) return `${time().slice(0, -2)}00`;
  const place = Number(targetId);
  const [hour, minute] = [9 + (place % 8), (place * 7) % 60].map(part => String(part).padStart(2, '0'));
  return `${date(-daysAgo)} ${hour}:${minute}:00`;
}

function visitTo(type: VisitType, targetId: string, addr: MapAddress, creatorId: string, number: number) {
  const talk = talks[type][number % talks[type].length]!;
  return {
    ...talk,
    ...(talk.visitMode === 'VISIT' && seenAt(addr)),
    type,
    targetId,
    creatorId,
    visitTime: visitedAt(targetId, number),
    nextVisitTime: number % 4 ? undefined : date(7),
    ...(number % 2 === 0 && { visitor: personName(500 + number), visitorTitle: '项目经理' }),
  };
}

/** Sample visits: twelve to the first customer, two to every second one, and one to each merchant and project. */
export function visitRecords(customers: Customer[], merchants: Merchant[], projects: Project[]) {
  const visits = [
    ...customers.flatMap(({ id, salesBdId, profile }, index) =>
      Array.from({ length: index ? 2 - 2 * (index % 2) : 12 }, (_, turn) => ({
        ...visitTo('CUSTOMER', id, profile.addr, salesBdId, 5 * turn + index),
        projectId: turn ? undefined : projects[index % projects.length]!.id,
      })),
    ),
    ...merchants.map(({ id, addr, merchantsBdId }, day) => visitTo('TENANT', id, addr, merchantsBdId, day)),
    ...projects.map(({ id, projectAddr, creatorId }, day) =>
      visitTo('PROJECT', id, projectAddr, creatorId, day),
    ),
  ];
  return new Records<Visit>(320001, orderBy(visits, ['visitTime'], ['desc']));
}
