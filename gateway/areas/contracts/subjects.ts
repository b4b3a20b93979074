import { refuse, requireFields } from '../../refuse';

/** Our own companies. Each contract is with one of them. */
export const subjects = [
  {
    id: '9001',
    name: '栎帆机械租赁（上海）有限公司',
    taxpayerQualificationType: 'GENERAL_TAXPAYER',
    subjectStatus: 'USE',
  },
  {
    id: '9002',
    name: '栎帆设备服务（杭州）有限公司',
    taxpayerQualificationType: 'SMALL_SCALE_TAXPAYER',
    subjectStatus: 'USE',
  },
  {
    id: '9003',
    name: '栎帆工程设备（苏州）有限公司',
    taxpayerQualificationType: 'GENERAL_TAXPAYER',
    subjectStatus: 'STOP',
  },
];

export const subjectOf = (id: string | undefined) =>
  subjects.find(subject => subject.id === id) ?? refuse('平台主体不存在');

/** Refuses a contract without one of our companies, or with one that is no longer in use. */
export function requireSubject(subjectId?: string): void {
  requireFields({ subjectId }, { subjectId: '签约主体' });
  if (subjectOf(subjectId).subjectStatus !== 'USE') refuse('该签约主体已停用');
}
