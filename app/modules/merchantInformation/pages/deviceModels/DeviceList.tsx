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
  // What was said of the former category's parameters goes with it.
  query: ({ ids }: CategoryPanelResult) => ({ category: ids, params: undefined }),
};

const filters = [categoryFilter, cityFilter()];

/** What the merchants have to let. */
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
