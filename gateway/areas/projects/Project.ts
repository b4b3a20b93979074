import type { ProjectBase } from '@/modules/merchantInformation/pages/projects/Project';
import type { MapAddress } from '@/services/places/MapAddress';
import { addresses } from '../../model/addresses';
import { SAMPLE_ORDER_DAYS, date, time } from '../../model/clock';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';

/** A construction site. Its province, city and district are part of `projectAddr`. */
export interface Project extends ProjectBase {
  id: string;
  projectAddr: MapAddress;
  creatorId: string;
  createTime: string;
}

const WORKS = ['产业园二期', '安置房', '地铁配套', '物流中心', '中学迁建', '市政管网'];

/** A sample project at each of the sample addresses. Every second one has more details. */
export const projectRecords = () =>
  new Records<Project>(
    300001,
    addresses.map((projectAddr, index) => ({
      projectName: `${projectAddr.districtName}${WORKS[index % WORKS.length]}工程`,
      projectAddr,
      buildField: index % 2 ? 'MUNICIPAL' : 'HOUSING',
      constructionStage: ['PREPARE', 'FOUNDATION', 'MAIN'][index % 3]!,
      ...(index % 2 === 0 && {
        buildStart: date(-90 - index),
        buildEnd: date(360 + index),
        owner: `${projectAddr.districtName}城投集团`,
        generalContracting: '华东建工集团',
        scale: 'MEDIUM',
        investment: '1.8',
        message: '塔吊已进场，周末不施工。',
        pictures: samplePicture(`${projectAddr.districtName}工地`),
      }),
      creatorId: index % 3 ? '1001' : '1005',
      createTime: time(-SAMPLE_ORDER_DAYS - 5 * index),
    })),
  );
