import type { SelectListConfig } from '@/modules/component/selectList/SELECT_TYPE';

interface Narrowing {
  /** The search text. */
  text: string;
  /** Only lists records that the user has created or is related to. */
  own: boolean;
}

export const hasOwnFilter = ({ onlyMe, onlyRelaAndMe }: SelectListConfig) => !!(onlyMe || onlyRelaAndMe);

/** The query of a list with pagination. Fields in `config.param` override all others. */
export const pagedQuery = (config: SelectListConfig, { text, own }: Narrowing) => ({
  [config.selectType === 'tenantlist' ? 'tenantName' : 'condition']: text,
  ...(hasOwnFilter(config) && { onlyMe: own, onlyRelaAndMe: own }),
  ...(config.showExistRelaLabel && { customerId: config.customerId }),
  ...config.param,
});
