import { Suspense, use, useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import type { RegionTreeNode } from '@/services/regions';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { Filter } from '../Filter/Filter';
import type { FilterNode, FilterPath, FilterResult } from '../Filter/filterModel';
import { DeviceCategoryPanel } from './DeviceCategoryPanel';
import { type FilterConfig, panelKind, panelLevels } from './FilterConfig';
import type { Options } from './useFilterOptions';

interface FilterPanelProps {
  filterKey: string;
  config: FilterConfig;
  value?: readonly FilterPath[];
  /** The chosen ids of a category tree. */
  ids?: readonly unknown[];
  /** Starts to fetch the options, or hands over those that are on their way. */
  optionsOf: (key: string) => Options | undefined;
  onChange: (result: FilterResult & { ids?: readonly unknown[] }) => void;
}

/** What a filter offers, as soon as it is there. */
export function FilterPanel({ optionsOf, ...panel }: FilterPanelProps) {
  const [loading, setLoading] = useState(() => optionsOf(panel.filterKey));
  if (!loading) return <Panel {...panel} options={panel.config.options} />;
  return (
    <Suspense fallback={<ActivityIndicator color={color.red} style={styles.wait} />}>
      <LoadedPanel {...panel} loading={loading} onRetry={() => setLoading(optionsOf(panel.filterKey))} />
    </Suspense>
  );
}

type PanelProps = Omit<FilterPanelProps, 'optionsOf'>;

function LoadedPanel({ loading, onRetry, ...panel }: PanelProps & { loading: Options; onRetry: () => void }) {
  const options = use(loading);
  if (options) return <Panel {...panel} options={options} />;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.wait} onPress={onRetry}>
      <VyText selectable={false}>加载失败，点击重试</VyText>
    </TouchableOpacity>
  );
}

function Panel({
  filterKey,
  config,
  ids = config.defaultValue,
  options,
  onChange,
  value,
}: PanelProps & { options?: readonly FilterNode[] }) {
  const { type, multiple, column } = config;
  const selection = { ...panelLevels(config), type, multiple, value, options, onChange };
  switch (panelKind(filterKey, config)) {
    case 'fold':
      return (
        <DeviceCategoryPanel
          options={options}
          childrenKey={config.childrenKey}
          itemKey={config.itemKey}
          defaultValue={ids}
          onSubmit={result =>
            onChange({ data: [], label: result.filterSelectName || null, value: result, ids: result.ids })
          }
        />
      );
    case 'address':
      return <Filter.Address {...selection} options={options as readonly RegionTreeNode[]} />;
    case 'grid':
      return <Filter.Grid {...selection} column={column} />;
    case 'list':
      return <Filter.List {...selection} />;
  }
}

const styles = StyleSheet.create({ wait: { height: 160, alignItems: 'center', justifyContent: 'center' } });
