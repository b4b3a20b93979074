import { BottomActionBar } from './BottomActionBar';

interface SaveBarProps {
  title?: string;
  /** The permission that saving takes. */
  code?: string;
  /** What `useEditedRecord` says of the record. */
  edited: { failure?: string; canSave: boolean };
  onPress: () => unknown;
}

/** The foot of a form. */
export const SaveBar = ({ title, code, edited, onPress }: SaveBarProps) =>
  edited.failure ? null : (
    <BottomActionBar title={title} code={code} disabled={!edited.canSave} onPress={onPress} />
  );
