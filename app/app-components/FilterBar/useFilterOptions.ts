import { useEffect, useRef, useState } from 'react';
import type { FilterNode } from '../Filter/filterModel';
import { type FilterConfigs, loadOf } from './FilterConfig';

/** Nothing when they can't be had now. */
export type Options = Promise<readonly FilterNode[] | undefined>;

/**
 * The options that filters fetch. They are on their way as soon as the bar is drawn, so that a panel opens with
 * them; after a failure the next one to ask tries again.
 */
export function useFilterOptions(configs: FilterConfigs) {
  const [loads] = useState(() => new Map<string, Options>());
  const current = useRef(configs);
  current.current = configs;

  const [optionsOf] = useState(() => (key: string): Options | undefined => {
    const config = current.current[key];
    const load = config && loadOf(key, config);
    if (!load || loads.has(key)) return loads.get(key);
    const options = load().catch(() => void loads.delete(key));
    loads.set(key, options);
    return options;
  });

  const keys = Object.keys(configs).join();
  useEffect(() => {
    for (const key of Object.keys(current.current)) void optionsOf(key);
  }, [keys, optionsOf]);

  return optionsOf;
}
