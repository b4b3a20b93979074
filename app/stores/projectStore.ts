import { api } from '@/api/api';
import { BaseStoreClass } from './BaseStoreClass';
import { type DictItem, type DictKey, dictStore } from './dictStore';

/** Lists for the project screens, kept after loading. No screen uses this store so far: the form uses `dictionary`. */
class ProjectStore extends BaseStoreClass {
  readonly dictData: { [Key in DictKey]?: DictItem[] } = {};

  getCombinationList(keys: DictKey[], callback?: (lists: ProjectStore['dictData']) => void): void {
    void dictStore.getCombinationList(keys).then(lists => callback?.(Object.assign(this.dictData, lists)));
  }

  deleteProject(projectId: string): Promise<void> {
    return api.project.delete({ projectId });
  }
}

export const projectStore = new ProjectStore();
