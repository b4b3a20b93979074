/*
 * Runs VyFlatList through its states: paging, a failing further page, no data and a failing load.
 * Each onFetch answers after a delay by calling either done with rows and totals or fail with a
 * message. The first list also hands out its handle through a ref, which the buttons below use to
 * refresh it and to change or delete a row.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyFlatList, type VyFlatListHandle, type VyFlatListProps } from '@/VyComponent/base/VyFlatList';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

interface Clue {
  id: number;
  name: string;
}

const TOTAL = 35;

/**
 * The delay leaves the loading state visible for 800 ms before the answer comes.
 */
const soon = (answer: () => void) => setTimeout(answer, 800);

const pages: NonNullable<VyFlatListProps<Clue>['onFetch']> = (page, done, _fail, size) =>
  soon(() => {
    // Pages count from 1. With a size of 10, page 4 starts at 30 and gets the last 5 of the 35
    // rows; the page count is rounded up to 4.
    const from = (page - 1) * size;
    const rows = Array.from({ length: Math.min(size, TOTAL - from) }, (_, index) => ({
      id: from + index,
      name: `线索 ${from + index + 1}`,
    }));
    done(rows, Math.ceil(TOTAL / size), TOTAL);
  });

/**
 * Counts only requests for pages after the first, as the test of the page comes before the
 * increment. The first such request makes it 1 and fails, the next makes it 2 and succeeds, so
 * trying again works. The count outlives the component.
 */
let tries = 0;
/** Every other request for a further page fails. */
const lossyPages: typeof pages = (page, done, fail, size) =>
  page > 1 && ++tries % 2 ? soon(() => fail({ message: '网络连接错误！' })) : pages(page, done, fail, size);

const renderItem = ({ item }: { item: Clue }) => (
  <View style={styles.row}>
    <VyText>{item.name}</VyText>
  </View>
);

export function PagedLists() {
  // The handle takes indexes from 0, so the buttons pass 0 for the first row and 1 for the second.
  const list = useRef<VyFlatListHandle<Clue>>(null);
  return (
    <>
      <Sample name="分页，下拉刷新" wide style={styles.frame}>
        <VyFlatList fRef={list} onFetch={pages} renderItem={renderItem} totalTitle="条线索信息" />
      </Sample>
      <Sample name="列表句柄" row>
        <VyButton size="action_btn" title="刷新" onPress={() => list.current?.refresh()} />
        <VyButton
          size="action_btn"
          title="改第一条"
          onPress={() => list.current?.setItem(0, { name: '已联系' })}
        />
        <VyButton size="action_btn" title="删第二条" onPress={() => list.current?.deleteItem(1)} />
      </Sample>
      <Sample name="下一页加载失败" wide style={styles.frame}>
        <VyFlatList onFetch={lossyPages} renderItem={renderItem} />
      </Sample>
      <Sample name="没有数据" wide style={styles.frame}>
        <VyFlatList<Clue> onFetch={(_, done) => soon(() => done([], 0, 0))} renderItem={renderItem} />
      </Sample>
      <Sample name="加载失败" wide style={styles.frame}>
        <VyFlatList<Clue>
          onFetch={(_, done, fail) => soon(() => fail({ message: '不允许访问' }))}
          renderItem={renderItem}
        />
      </Sample>
    </>
  );
}

/**
 * The fixed height bounds each list, so that its rows can scroll inside the sample.
 */
const styles = StyleSheet.create({
  frame: { height: px2dp(280), backgroundColor: color.bg_secondary },
  row: { padding: px2dp(14), marginHorizontal: px2dp(8), borderRadius: px2dp(6), backgroundColor: 'white' },
});
