import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { Filter } from '@/form/filterPanels/Filter';
import type { FilterNode, FilterPath, FilterResult } from '@/form/filterPanels/filterModel';
import type { RegionTreeNode } from '@/services/places/regions';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { DeviceCategoryPanel } from './DeviceCategoryPanel';
import { type FilterConfig, optionsLoaderOf, panelKind, panelProps } from './FilterConfig';
import type { FilterOptions } from './FilterOptions';

interface PanelProps {
  filterKey: string;
  config: FilterConfig;
  value?: readonly FilterPath[];
  /** The chosen ids of a category tree. */
  ids?: readonly unknown[];
  onChange: (result: FilterResult & { ids?: readonly unknown[] }) => void;
}

/** The panel of a filter. Until its options are loaded, it shows a spinner or a retry button. */
export const FilterPanel = observer(function FilterPanel({
  fetched,
  ...panel
}: PanelProps & { fetched: FilterOptions }) {
  const { filterKey, config } = panel;
  if (!optionsLoaderOf(filterKey, config)) return <Panel {...panel} options={config.options} />;
  const options = fetched.get(filterKey);
  if (options) return <Panel {...panel} options={options} />;
  if (options === undefined) return <ActivityIndicator color={color.red} style={styles.wait} />;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.wait}
      onPress={() => fetched.fetch({ [filterKey]: config })}
    >
      <VyText selectable={false}>加载失败，点击重试</VyText>
    </TouchableOpacity>
  );
});

function Panel({
  filterKey,
  config,
  ids = config.defaultValue,
  options,
  onChange,
  value,
}: PanelProps & { options?: readonly FilterNode[] }) {
  const panel = { ...panelProps(config), value, options, onChange };
  switch (panelKind(filterKey, config)) {
    case 'fold':
      return (
        <DeviceCategoryPanel
          options={options}
          childrenKey={config.childrenKey}
          itemKey={config.itemKey}
          multi={config.multi}
          defaultValue={ids}
          onSubmit={result =>
            onChange({ data: [], label: result.filterSelectName || null, value: result, ids: result.ids })
          }
        />
      );
    case 'address':
      return <Filter.Address {...panel} options={options as readonly RegionTreeNode[]} />;
    case 'grid':
      return <Filter.Grid {...panel} />;
    case 'list':
      return <Filter.List {...panel} />;
  }
}

const styles = StyleSheet.create({ wait: { height: 160, alignItems: 'center', justifyContent: 'center' } });
