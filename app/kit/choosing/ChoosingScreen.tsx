import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBox } from '@/app-components/FilterBar/SearchBox';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';

interface ChoosingScreenProps {
  title?: string;
  titleBar?: VyTitleBarProps;
  /** Called with the text of the search box. Without it, there is no search box. */
  onSearch?: (text: string) => void;
  placeholder?: string;
  /** Milliseconds by which `onSearch` is debounced. */
  pause?: number;
  children: ReactNode;
}

/** A screen for choosing something, with a search box above the list. */
export const ChoosingScreen = ({
  title,
  titleBar,
  onSearch,
  placeholder,
  pause,
  children,
}: ChoosingScreenProps) => (
  <View style={styles.screen}>
    <VyTitleBar title={title} {...titleBar} />
    {onSearch && (
      <View style={styles.search}>
        <SearchBox placeholder={placeholder} pause={pause} onChange={({ text }) => onSearch(text)} />
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  search: { flexDirection: 'row', paddingHorizontal: px2dp(12), paddingVertical: px2dp(6) },
});
