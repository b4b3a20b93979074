import { type RecordSection, RecordSections } from './RecordSections';
import { useOpenRecord } from './useOpenRecord';

/** The page of a detail screen that shows the record itself. */
export const profileTab = <Rec extends object>(sectionsOf: (record: Partial<Rec>) => RecordSection[]) =>
  function ProfileTab() {
    return <RecordSections sections={sectionsOf(useOpenRecord<Rec>())} />;
  };
