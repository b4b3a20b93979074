import { isEmptyObject } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { SlowSpinner } from '@/VyComponent/base/SlowSpinner';
import { type RecordSection, RecordSections } from './RecordSections';
import { useOpenRecord } from './useOpenRecord';

/** The page of a detail screen that shows the record itself. */
export const profileTab = <Rec extends object>(sectionsOf: (record: Partial<Rec>) => RecordSection[]) =>
  function ProfileTab() {
    const record = useOpenRecord<Rec>();
    // Rows without values would read as a record that holds nothing.
    if (isEmptyObject(record)) return <SlowSpinner style={styles.spinner} />;
    return <RecordSections sections={sectionsOf(record)} />;
  };

const styles = StyleSheet.create({ spinner: { marginTop: px2dp(40) } });
