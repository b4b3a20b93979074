import { api } from '@/api/api';
import { underTitle } from '@/kit/InfoCard/CardHeader';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { Action } from '@/kit/screen/Action';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { VisitsOf } from '@/modules/component/visit/VisitsOf';
import { formatDate } from '@/services/dates';
import { formatCity } from '@/services/formats';
import { Authority } from '@/stores/Authority';
import { type Project } from './Project';
import { projectProfile } from './projectProfile';

declare module '@/services/screens' {
  interface Screens {
    ProjectDetails: { id: string };
  }
}

const actions: Action<Project>[] = [
  {
    name: '编辑工程',
    code: Authority.project.edit,
    bar: 'main',
    run: ({ id }) => $replace('NewProject', { id }),
  },
  {
    name: '添加拜访记录',
    code: Authority.visit.addProject,
    bar: 'second',
    run: ({ id, projectName }) => $navigate('NewVisit', { type: 'PROJECT', projectId: id, projectName }),
  },
];

const tabs = (project: Project): PageTab[] => [
  { name: '详细信息', page: <RecordSections sections={projectProfile(project)} /> },
  { name: '拜访记录', code: Authority.menu.visit, page: <VisitsOf type="PROJECT" id={project.id} /> },
];

export const ProjectDetails = () => (
  <DetailScreen
    title="工程详情"
    load={projectId => api.project.details({ projectId })}
    actions={actions}
    header={project => (
      <InfoCard
        header={{ title: project.projectName, titleNumberOfLines: 3, subTitle: formatCity(project) }}
        content={[
          { name: '创建人', value: project.creator },
          { name: '创建时间', value: formatDate(project.createTime) },
        ]}
        contentStyle={underTitle}
      />
    )}
    tabs={tabs}
  />
);
