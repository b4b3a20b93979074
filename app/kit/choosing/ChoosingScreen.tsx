import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBox } from '@/app-components/FilterBar/SearchBox';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';

interface ChoosingScreenProps {
  title?: string;
  titleBar?: VyTitleBarProps;
  /** Gets the text of the search box, which is left out without it. */
  onSearch?: (text: string) => void;
  placeholder?: string;
  /** How long the user has stopped typing before that, in milliseconds. */
  pause?: number;
  children: ReactNode;
}

/** A screen to pick something on: a search box over what there is to choose from. */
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
