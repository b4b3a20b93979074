import { useMemo } from 'react';
import { FilterBar, type FilterBarProps } from '@/app-components/FilterBar/FilterBar';
import { type QueryFilter, type ListSearch, queryFields, type QueryFields } from './QueryFilter';

interface ListFilterBarProps extends Omit<
  FilterBarProps,
  'configs' | 'onChange' | 'noSearch' | 'placeholder' | 'pause'
> {
  filters?: readonly QueryFilter[];
  search?: ListSearch;
  /** Called with only those fields of the request that a choice or a search changes. */
  onChange: (fields: QueryFields) => void;
}

const NO_FILTERS: readonly QueryFilter[] = [];

/** The filters and the search box above a list. */
export function ListFilterBar({ filters = NO_FILTERS, search, onChange, ...bar }: ListFilterBarProps) {
  const configs = useMemo(
    () => Object.fromEntries(filters.map(({ key, ...filter }) => [key, filter])),
    [filters],
  );
  return (
    <FilterBar
      {...bar}
      configs={configs}
      noSearch={!search}
      placeholder={search?.placeholder}
      pause={search?.pause}
      onChange={(key, value) => onChange(queryFields(filters, search, key, value))}
    />
  );
}
