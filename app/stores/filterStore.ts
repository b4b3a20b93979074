import { makeObservable, observableRef, runInAction } from 'mobx';
import { api } from '@/api/api';
import { BaseStoreClass } from './BaseStoreClass';
import type { OptionItem } from './dictStore';
import { loadLists } from './loadLists';

declare module '@/api/Calls' {
  interface Calls {
    'server.getRegionList': (query: { parentId: string; type: FilterType }) => SalesRegion[];
  }
}

/** The two sides of the business, customers and merchants. Each has its own regions. */
export const FILTER_TYPE = { sales: 'SALES', merchants: 'MERCHANTS' } as const;

export type FilterType = (typeof FILTER_TYPE)[keyof typeof FILTER_TYPE];

/** A region in which BDs work. */
interface SalesRegion {
  id: string;
  name: string;
}

const UNASSIGNED: OptionItem<string | number> = { label: '未分配', value: 0 };

/** Options for the filters of lists: regions and delivery BDs. */
class FilterStore extends BaseStoreClass {
  filterData: { [Type in FilterType]?: SalesRegion[] } = {};
  bdList: OptionItem<string | number>[] = [];

  constructor() {
    super();
    makeObservable(this, { filterData: observableRef, bdList: observableRef });
  }

  /** Loads the regions of each type. If that fails, the former regions of that type stay. */
  getFilterData(types: FilterType[] = [], callback?: (data: FilterStore['filterData']) => void): void {
    if (!types.length) return;
    void loadLists(types, async type => {
      const regions = await this.getData(type);
      runInAction(() => (this.filterData = { ...this.filterData, [type]: regions }));
      return regions;
    }).then(() => callback?.(this.filterData));
  }

  async getData(type: FilterType): Promise<SalesRegion[]> {
    return api.server.getRegionList({ parentId: '0', type });
  }

  async getBdList(): Promise<void> {
    const people = await api.enter.bdList();
    const options = people.map(({ deliverBdId, deliverBdName }) => ({
      label: deliverBdName,
      value: deliverBdId,
    }));
    runInAction(() => (this.bdList = [UNASSIGNED, ...options]));
  }
}

export const filterStore = new FilterStore();
