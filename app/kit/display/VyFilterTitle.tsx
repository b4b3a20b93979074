import { FilterBar, type FilterBarProps } from '@/app-components/FilterBar/FilterBar';
import type { FilterConfigs } from '@/app-components/FilterBar/FilterConfig';

interface VyFilterTitleProps extends Omit<FilterBarProps, 'configs' | 'onChange'> {
  filterObject?: FilterConfigs;
  onSubmit?: FilterBarProps['onChange'];
}

const NO_FILTERS = {};

/** The filter bar under another name, with other names for two of its properties. */
export const VyFilterTitle = ({
  filterObject = NO_FILTERS,
  onSubmit = () => undefined,
  ...bar
}: VyFilterTitleProps) => <FilterBar {...bar} configs={filterObject} onChange={onSubmit} />;
