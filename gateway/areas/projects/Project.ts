import type { MapAddress } from '@/services/places/MapAddress';
import { addresses } from '../../model/addresses';
import { time } from '../../model/clock';
import { Records } from '../../model/Records';

/** A construction site. */
export interface Project {
  id: string;
  projectName: string;
  projectAddr: MapAddress;
  buildField: string;
  constructionStage: string;
  creatorId: string;
  createTime: string;
}

const WORKS = ['产业园二期', '安置房', '地铁配套', '物流中心', '中学迁建', '市政管网'];

/** One on each of the sample addresses. */
export const projectRecords = () =>
  new Records<Project>(
    300001,
    addresses.map((projectAddr, number) => ({
      projectName: `${projectAddr.districtName}${WORKS[number % WORKS.length]}工程`,
      projectAddr,
      buildField: number % 2 ? 'MUNICIPAL' : 'HOUSING',
      constructionStage: ['PREPARE', 'FOUNDATION', 'MAIN'][number % 3]!,
      creatorId: number % 3 ? '1001' : '1005',
      createTime: time(-5 * number),
    })),
  );
