import { addressText } from '@/kit/display/addressText';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { Project } from './Project';

/** Everything recorded about a building site, for the 详细信息 tab. */
export const projectProfile = (project: Project): RecordSection[] => [
  {
    rows: [
      {
        ...project.projectAddr,
        name: '工程地址',
        value: addressText(project.projectAddr),
        type: 'location',
      },
      { name: '建筑领域', value: project.buildFieldDesc },
      { name: '建设起始日期', value: project.buildStart },
      { name: '建设结束日期', value: project.buildEnd },
      { name: '施工阶段', value: project.constructionStageDesc },
      { name: '业主', value: project.owner },
      { name: '总承包', value: project.generalContracting },
      { name: '工程规模', value: project.scaleDesc },
      { name: '单期投资规模', value: Number(project.investment) ? `${project.investment} 亿` : undefined },
      { name: '工程编码', value: project.projectCode },
      { name: '备注', value: project.message, visible: !!project.message },
    ],
  },
  {
    visible: !!project.pictures?.length,
    rows: [{ name: '工程图片', value: project.pictures, type: 'imgList' }],
  },
];
