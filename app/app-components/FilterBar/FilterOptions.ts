import { observable, runInAction } from 'mobx';
import type { FilterNode } from '../Filter/filterModel';
import { type FilterConfig, loadOf } from './FilterConfig';

/** The options that the filters of a bar fetch: `null` when they couldn't be had, nothing while they are on their way. */
export class FilterOptions {
  private readonly lists = observable.map<string, readonly FilterNode[] | null>([], { deep: false });

  get(key: string) {
    return this.lists.get(key);
  }

  async fetch(key: string, config: FilterConfig): Promise<void> {
    const load = loadOf(key, config);
    if (!load) return;
    runInAction(() => this.lists.delete(key));
    const list = await load().catch(() => null);
    runInAction(() => this.lists.set(key, list));
  }
}
