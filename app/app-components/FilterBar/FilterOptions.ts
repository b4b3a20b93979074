import { observable, runInAction } from 'mobx';
import type { FilterNode } from '../Filter/filterModel';
import { type FilterConfigs, optionsLoaderOf } from './FilterConfig';

type Options = readonly FilterNode[];

/** The options that the filters of a bar fetch: `null` when they couldn't be had, nothing while they are on their way. */
export class FilterOptions {
  private readonly lists = observable.map<string, Options | null | undefined>([], { deep: false });

  get(key: string) {
    return this.lists.get(key);
  }

  /** Asks for what is neither there nor on its way. */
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
