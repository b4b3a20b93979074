import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { EmptyView } from '@/kit/display/EmptyView';
import { ValuationClause } from './ValuationClause';
import { ValuationGroupCard } from './ValuationGroupCard';
import { type ValuedRecord, valuationCards } from './valuationCards';

/** How the devices of an opportunity or order are charged, in the words of the contract. */
export function BusinessValuationSection({ dataSource = {} }: { dataSource?: ValuedRecord }) {
  const cards = valuationCards(dataSource);
  return (
    <VyScroll contentContainerStyle={styles.content}>
      {cards.map(({ title, clauses }) => (
        <ValuationGroupCard key={title} title={title}>
          {clauses.map((clause, index) => (
            <ValuationClause key={index} {...clause} />
          ))}
        </ValuationGroupCard>
      ))}
      {cards.length === 0 && <EmptyView iconName="new_empty" wh={100} tip="无计费约定" />}
    </VyScroll>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: px2dp(8), paddingBottom: px2dp(20) } });
