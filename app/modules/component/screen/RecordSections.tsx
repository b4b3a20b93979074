import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { Descriptions } from '../display/Descriptions';
import type { InfoCardItem } from '../InfoCard/InfoCardItem';

export interface RecordSection {
  title?: string;
  rows: InfoCardItem[];
  visible?: boolean;
}

/** What is known of a record, section by section. */
export const RecordSections = ({ sections }: { sections: readonly RecordSection[] }) => (
  <VyScroll contentContainerStyle={styles.content}>
    {sections
      .filter(({ visible = true }) => visible)
      .map(({ title, rows }) => (
        <Descriptions
          key={title}
          formTitle={title ? { title } : undefined}
          dataSource={rows.map(({ name = '', value, ...row }) => ({
            ...row,
            label: name,
            content: value === '' ? undefined : value,
          }))}
          labelStyle={styles.label}
          style={styles.sheet}
        />
      ))}
  </VyScroll>
);

const styles = StyleSheet.create({
  content: { paddingBottom: px2dp(20) },
  sheet: { marginHorizontal: px2dp(8) },
  label: { width: px2dp(112), marginRight: px2dp(8) },
});
