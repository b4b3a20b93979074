import { useMemo } from 'react';
import type { RegionTreeNode } from '@/services/places/regions';
import { addressChoice, commonCities } from './addressChoice';
import { ListFilter, type ListFilterProps } from './ListFilter';

interface AddressFilterProps extends Omit<ListFilterProps, 'options'> {
  /** The provinces, with their cities and districts. */
  options?: readonly RegionTreeNode[];
}

const KEYS = {
  labelKey: 'name',
  valueKey: 'code',
  childrenLabelKey: 'name',
  childrenValueKey: 'code',
} as const;

const TEXTS = ['全国', '全部', '全部'];

/** A filter by province, city and district. */
export function AddressFilter({ options = [], level = 3, onChange, ...panel }: AddressFilterProps) {
  const shortcuts = useMemo(() => commonCities(options), [options]);
  return (
    <ListFilter
      {...panel}
      {...KEYS}
      unrestricted
      options={options}
      level={level}
      deselectionTexts={TEXTS}
      shortcutTitle="常用城市"
      shortcuts={shortcuts}
      onChange={result => onChange({ ...result, value: addressChoice(result.data.at(-1)) })}
    />
  );
}
