import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import type { CategoryPanelResult } from '@/app-components/FilterBar/categoryResult';
import { cityFilter } from '@/kit/filters/cityFilter';
import type { QueryFilter } from '@/kit/filters/QueryFilter';
import { ListScreen } from '@/kit/screen/ListScreen';
import { swipeFromRight } from '@/VyComponent/base/swipeFromRight';
import { DeviceFilterDrawer } from './DeviceFilterDrawer';
import { DeviceModelCard } from './DeviceModelCard';

declare module '@/services/screens' {
  interface Screens {
    DeviceList: undefined;
  }
}

const categoryFilter: QueryFilter = {
  key: 'category',
  name: '设备品类',
  filterType: 'fold',
  childrenKey: 'subNode',
  load: api.devices.deviceTree,
  // The parameters depend on the category, so their filters are dropped with it.
  query: ({ ids }: CategoryPanelResult) => ({ category: ids, params: undefined }),
};

const filters = [categoryFilter, cityFilter()];

/** The device models that merchants rent out. */
export function DeviceList() {
  const [isFiltering, setFiltering] = useState(false);
  const [swipe] = useState(() => swipeFromRight(() => setFiltering(true)));
  return (
    <View style={styles.screen} {...swipe}>
      <ListScreen
        title="设备查询"
        load={api.devices.list}
        filters={filters}
        moreFilters={(chosen, choose) => (
          <DeviceFilterDrawer
            chosen={chosen}
            visible={isFiltering}
            onVisible={setFiltering}
            onChange={choose}
          />
        )}
        totalTitle="台设备"
        card={device => <DeviceModelCard device={device} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
