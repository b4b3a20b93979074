import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  FlatList,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { px2dp } from '../metrics';
import { PullToRefresh } from '../PullToRefresh';
import { color, FontSize } from '../theme';
import { VyHomeIndicatorPlaceholder } from '../VyHomeIndicatorPlaceholder';
import { VyText } from '../VyText';
import { letterOffsets, offsetsOf, type Row, type Section, toRows } from './letterRows';

export interface LetterIndexedListHandle {
  /** Hides the spinner of a pull to refresh, after a moment. */
  endUpPullRefresh: () => void;
}

interface LetterIndexedListProps<Item> {
  ref?: Ref<LetterIndexedListHandle>;
  dataArray: readonly Section<Item>[];
  /** The letters at the edge, by default those of the sections. If there is a header, the first letter jumps to it. */
  indexArray?: readonly string[];
  Section_Height: number;
  Index_Height: number;
  /** Shows the header above the sections. It has to be `HeaderHeight` high. */
  showHeader?: boolean;
  renderHeader?: () => ReactElement;
  HeaderHeight?: number;
  renderSection: (section: Section<Item>) => ReactNode;
  renderItem: (item: Item) => ReactNode;
  UpPullRefresh?: () => void;
  /** The style of the column of letters. */
  flatBoxStyle?: StyleProp<ViewStyle>;
  ItemBoxStyle?: StyleProp<ViewStyle>;
  letterStyle?: StyleProp<TextStyle>;
  /** Added to the styles of the first letter. */
  showHeaderBoxStyle?: StyleProp<ViewStyle>;
  showHeaderStyle?: StyleProp<TextStyle>;
}

const REFRESH_END = 1000;

/** A list in sections of fixed heights, with letters at its edge that jump to them. */
export function LetterIndexedList<Item>({
  ref,
  dataArray,
  indexArray = dataArray.map(({ prefix }) => prefix),
  Section_Height: section,
  Index_Height: item,
  showHeader = false,
  renderHeader,
  HeaderHeight = 0,
  renderSection,
  renderItem,
  UpPullRefresh,
  flatBoxStyle,
  ItemBoxStyle,
  letterStyle,
  showHeaderBoxStyle,
  showHeaderStyle,
}: LetterIndexedListProps<Item>) {
  const view = useRef<FlatList<Row<Item>>>(null);
  const [refreshing, setRefreshing] = useState(false);
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(ending.current), []);
  useImperativeHandle(ref, () => ({
    endUpPullRefresh() {
      ending.current = setTimeout(() => setRefreshing(false), REFRESH_END);
    },
  }));

  const header = showHeader ? renderHeader : undefined;
  const rows = toRows(dataArray);
  const offsets = offsetsOf(rows, { header: header && HeaderHeight, section, item });
  const heightOf = (row?: Row<Item>) => (row?.item === undefined ? section : item);
  const places = letterOffsets(rows, offsets);
  const placeOf = (letter: string, index: number) => (header && index === 0 ? 0 : places.get(letter));

  return (
    <View style={styles.box}>
      <FlatList
        ref={view}
        data={rows}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: heightOf(rows[index]), offset: offsets[index] ?? 0, index })}
        renderItem={({ item: row }) => (
          <View style={{ height: heightOf(row) }}>
            {row.item === undefined ? renderSection(row.section) : renderItem(row.item)}
          </View>
        )}
        ListHeaderComponent={header && <View style={{ height: HeaderHeight }}>{header()}</View>}
        ListFooterComponent={<VyHomeIndicatorPlaceholder style={styles.end} />}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        scrollIndicatorInsets={INSETS}
        refreshControl={
          UpPullRefresh && (
            <PullToRefresh
              refreshing={refreshing}
              onRefresh={() => {
                setRefreshing(true);
                UpPullRefresh();
              }}
            />
          )
        }
      />
      <ScrollView style={[styles.letters, flatBoxStyle]} showsVerticalScrollIndicator={false}>
        {indexArray.map((letter, index) => {
          const name = letter || '空';
          const offset = placeOf(letter, index);
          const disabled = offset === undefined;
          const jump = () => view.current?.scrollToOffset({ offset: offset ?? 0, animated: false });
          return (
            <Pressable
              key={index}
              accessibilityRole="button"
              accessibilityLabel={`跳到${name}`}
              disabled={disabled}
              style={[styles.letter, ItemBoxStyle, index === 0 && showHeaderBoxStyle]}
              onPressIn={jump}
              // In a browser, a short tap triggers only `onPress`.
              onPress={jump}
            >
              <VyText
                selectable={false}
                style={[
                  styles.text,
                  letterStyle,
                  index === 0 && showHeaderStyle,
                  disabled && styles.disabled,
                ]}
              >
                {name}
              </VyText>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const INSETS = { right: 1 };

const styles = StyleSheet.create({
  box: { flex: 1 },
  end: { marginBottom: 10 },
  letters: { position: 'absolute', top: 0, right: 0, maxHeight: '100%', flexGrow: 0 },
  letter: { width: px2dp(40), height: px2dp(22), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: FontSize.fs_11, fontWeight: 'bold' },
  disabled: { fontWeight: 'normal', color: color.text_tertiary },
});
