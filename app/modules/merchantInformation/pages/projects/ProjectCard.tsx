import { underTitle } from '@/kit/InfoCard/CardHeader';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import { type ProjectRow } from './Project';

/** A building site in the list. */
export const ProjectCard = ({ project }: { project: ProjectRow }) => (
  <InfoCard
    footerLine
    onPress={() => $navigate('ProjectDetails', { id: project.id })}
    header={{
      title: project.projectName,
      titleNumberOfLines: 3,
      subTitle: project.projectAddr || '无名道路',
      subTitleNumberOfLines: 2,
      rightIcon: 'new_edit',
      rightLabel: '编辑',
      rightOnPress: userStore.checkAuthority(Authority.project.edit)
        ? () => $navigate('NewProject', { id: project.id })
        : undefined,
    }}
    content={[
      { name: '创建人', value: project.creator },
      { name: '建筑领域', value: project.buildField },
    ]}
    contentStyle={underTitle}
  />
);
