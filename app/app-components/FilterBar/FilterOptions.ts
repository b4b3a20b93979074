import { observable, runInAction } from 'mobx';
import type { FilterNode } from '@/form/filterPanels/filterModel';
import { type FilterConfigs, optionsLoaderOf } from './FilterConfig';

type Options = readonly FilterNode[];

/** The options fetched for a bar's filters: undefined while loading, null after a failure. */
export class FilterOptions {
  private readonly lists = observable.map<string, Options | null | undefined>([], { deep: false });

  get(key: string) {
    return this.lists.get(key);
  }

  /** Fetches the options that are neither loaded nor loading. */
  fetch(configs: FilterConfigs): void {
    for (const [key, config] of Object.entries(configs)) {
      const load = optionsLoaderOf(key, config);
      if (!load || (this.lists.has(key) && this.lists.get(key) !== null)) continue;
      const store = (options?: Options | null) => runInAction(() => this.lists.set(key, options));
      store();
      load().then(
        options => store(options ?? []),
        () => store(null),
      );
    }
  }
}
