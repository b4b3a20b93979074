import { BottomActionBar } from './BottomActionBar';

interface SaveBarProps {
  title?: string;
  /** The permission that saving takes. */
  code?: string;
  /** What `useEditedRecord` says of the record. */
  edited: { failed: boolean; canSave: boolean; refresh: () => Promise<unknown> };
  onPress: () => unknown;
}

/** The foot of a form: saves it, or tries again to load what it edits. */
export const SaveBar = ({ title, code, edited, onPress }: SaveBarProps) =>
  edited.failed ? (
    <BottomActionBar title="刷新" onPress={edited.refresh} />
  ) : (
    <BottomActionBar title={title} code={code} disabled={!edited.canSave} onPress={onPress} />
  );
