import type { SelectListConfig } from '@/form/SELECT_TYPE';

interface Narrowing {
  /** Searched for. */
  text: string;
  /** Only what the user created or is related to. */
  own: boolean;
}

export const hasOwnFilter = ({ onlyMe, onlyRelaAndMe }: SelectListConfig) => !!(onlyMe || onlyRelaAndMe);

/** What a list that comes page by page is asked for. The fields of its own configuration count most. */
export const pagedQuery = (config: SelectListConfig, { text, own }: Narrowing) => ({
  [config.selectType === 'tenantlist' ? 'tenantName' : 'condition']: text,
  ...(hasOwnFilter(config) && { onlyMe: own, onlyRelaAndMe: own }),
  ...(config.showExistRelaLabel && { customerId: config.customerId }),
  ...config.param,
});
