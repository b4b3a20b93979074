import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { InfoCard, type InfoCardProps } from '../InfoCard/InfoCard';
import type { InfoCardItem } from '../InfoCard/InfoCardItem';

export interface RecordSection {
  title?: string;
  /** Shown in grey after the title. */
  desc?: string;
  /** Shown at the right end of the title. */
  link?: { name: string; onPress: () => unknown };
  rows: InfoCardItem[];
  /** For a section whose names are longer than elsewhere. */
  labelWidth?: InfoCardProps['labelWidth'];
  /** Shown under the rows. */
  note?: ReactNode;
  /** Replaces the card, if the section isn't made of rows. */
  customCard?: ReactNode;
  visible?: boolean;
}

interface RecordSectionsProps {
  sections: readonly RecordSection[];
  /** The width of the column of names. */
  labelWidth?: InfoCardProps['labelWidth'];
  /** Shown above the sections. */
  header?: ReactNode;
  /** Shown under the sections. */
  children?: ReactNode;
}

/** Shows the data of a record, section by section. */
export const RecordSections = ({ sections, labelWidth = '120px', header, children }: RecordSectionsProps) => (
  <VyScroll contentContainerStyle={styles.content}>
    {header}
    {sections
      .filter(({ visible = true }) => visible)
      .map(({ title, desc, link, rows, labelWidth: width = labelWidth, note, customCard }, index) => (
        <Fragment key={index}>
          {customCard ?? (
            <InfoCard
              horizontalLayout
              labelWidth={width}
              formTitle={title ? { title, desc, tips: link?.name, onPress: link?.onPress } : undefined}
              content={rows}
              customContent={note ? () => note : undefined}
              style={[styles.card, !title && styles.gap]}
            />
          )}
        </Fragment>
      ))}
    {children}
  </VyScroll>
);

const styles = StyleSheet.create({
  content: { paddingBottom: px2dp(20) },
  card: { marginHorizontal: px2dp(8) },
  gap: { marginTop: px2dp(8) },
});
