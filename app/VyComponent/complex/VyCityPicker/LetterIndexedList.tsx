import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  FlatList,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { screenH } from '../../base/metrics';
import { PullToRefresh } from '../../base/PullToRefresh';
import { FontSize } from '../../base/theme';
import { VyText } from '../../base/VyText';
import { offsetsOf, type Row, rowOfLetter, type Section, toRows } from './letterRows';

export interface LetterIndexedListHandle {
  /** Ends the refresh that a pull has started, after a moment. */
  endUpPullRefresh: () => void;
}

interface LetterIndexedListProps<Item> {
  ref?: Ref<LetterIndexedListHandle>;
  dataArray: Section<Item>[];
  /** The letters at the edge. With a header the first of them leads to it. */
  indexArray?: string[];
  Section_Height: number;
  Index_Height: number;
  /** Stands above the sections, `HeaderHeight` high. */
  renderHeader?: () => ReactElement;
  HeaderHeight?: number;
  renderSection: (section: Section<Item>) => ReactNode;
  renderItem: (item: Item) => ReactNode;
  UpPullRefresh?: () => void;
  showHeaderBoxStyle?: StyleProp<ViewStyle>;
  letterStyle?: StyleProp<TextStyle>;
}

const LETTER_HEIGHT = 15;
const REFRESH_END = 1000;

/** A list in sections of fixed heights, with letters at its edge that jump to them. */
export function LetterIndexedList<Item>({
  ref,
  dataArray,
  indexArray = [],
  Section_Height: section,
  Index_Height: item,
  renderHeader,
  HeaderHeight = 0,
  renderSection,
  renderItem,
  UpPullRefresh,
  showHeaderBoxStyle,
  letterStyle,
}: LetterIndexedListProps<Item>) {
  const list = useRef<FlatList<Row<Item>>>(null);
  const [refreshing, setRefreshing] = useState(false);
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(ending.current), []);
  useImperativeHandle(ref, () => ({
    endUpPullRefresh() {
      ending.current = setTimeout(() => setRefreshing(false), REFRESH_END);
    },
  }));

  const rows = toRows(dataArray);
  const offsets = offsetsOf(rows, { header: renderHeader ? HeaderHeight : 0, section, item });
  const heightOf = (row?: Row<Item>) => (row?.item === undefined ? section : item);

  const jump = (letter: string) => {
    const isHeader = renderHeader && letter === indexArray[0];
    const offset = isHeader ? 0 : (offsets[rowOfLetter(rows, indexArray, letter)] ?? 0);
    list.current?.scrollToOffset({ offset, animated: false });
  };

  return (
    <View style={styles.box}>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: heightOf(rows[index]), offset: offsets[index] ?? 0, index })}
        renderItem={({ item: row }) => (
          <View style={{ height: heightOf(row) }}>
            {row.item === undefined ? renderSection(row.section) : renderItem(row.item)}
          </View>
        )}
        ListHeaderComponent={renderHeader && <View style={{ height: HeaderHeight }}>{renderHeader()}</View>}
        ListFooterComponent={<View style={styles.end} />}
        initialNumToRender={20}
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
      <View style={[styles.letters, { top: (screenH - LETTER_HEIGHT * indexArray.length) / 3 }]}>
        {indexArray.map((letter, index) => (
          <Pressable
            key={letter}
            accessibilityRole="button"
            accessibilityLabel={`跳到${letter}`}
            hitSlop={SIDE}
            style={[styles.letter, index === 0 && showHeaderBoxStyle]}
            onPressIn={() => jump(letter)}
            // A very short tap is only known when it is over.
            onPress={() => jump(letter)}
          >
            <VyText selectable={false} style={[styles.letterText, letterStyle]}>
              {letter}
            </VyText>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const INSETS = { right: 1 };
const SIDE = { left: 12, right: 5 };

const styles = StyleSheet.create({
  box: { flex: 1 },
  end: { height: 10 },
  letters: { position: 'absolute', right: 5 },
  letter: { width: 20, height: LETTER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  letterText: { fontSize: FontSize.fs_11, lineHeight: LETTER_HEIGHT },
});
