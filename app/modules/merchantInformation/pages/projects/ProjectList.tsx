import { useState } from 'react';
import { api } from '@/api/api';
import { cityFilter } from '@/kit/filters/cityFilter';
import { OwnOnly } from '@/kit/filters/OwnOnly';
import { ListScreen } from '@/kit/screen/ListScreen';
import { Authority } from '@/stores/Authority';
import { ProjectCard } from './ProjectCard';

declare module '@/services/screens' {
  interface Screens {
    ProjectList: undefined;
  }
}

const add = [{ name: '新增工程', code: Authority.project.add, onPress: () => $navigate('NewProject') }];
const filters = [cityFilter()];

/** Building sites; at first only those that the user has created. */
export function ProjectList() {
  const [onlyMe, setOnlyMe] = useState(true);
  return (
    <ListScreen
      title="工程管理"
      add={add}
      load={api.project.list}
      query={{ onlyMe }}
      filters={filters}
      search={{ key: 'projectName' }}
      totalTitle="个工程信息"
      besideTotal={<OwnOnly text="仅看我创建的" value={onlyMe} onChange={setOnlyMe} />}
      card={project => <ProjectCard project={project} />}
    />
  );
}
