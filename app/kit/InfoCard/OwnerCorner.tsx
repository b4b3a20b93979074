import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { CornerIcon } from './CornerIcon';

interface OwnerCornerProps {
  owner?: string;
  /** Passed if the user may edit the record: an edit button then replaces the owner. */
  onEdit?: () => void;
}

/** Shows beside a card's title whose record it is. */
export function OwnerCorner({ owner, onEdit }: OwnerCornerProps) {
  if (onEdit) return <CornerIcon name="new_edit" label="编辑" onPress={onEdit} />;
  if (!owner) return null;
  return (
    <VyText selectable={false} numberOfLines={1} style={styles.owner}>
      {owner}
    </VyText>
  );
}

const styles = StyleSheet.create({
  owner: { maxWidth: px2dp(100), marginLeft: px2dp(8), color: '#999999', fontSize: FontSize.fs_13 },
});
