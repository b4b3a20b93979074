import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';

interface OwnerCornerProps {
  owner?: string;
  /** For those who may change the record: they see the way there instead. */
  onEdit?: () => void;
}

/** Beside a card's title: whose record it is. */
export function OwnerCorner({ owner, onEdit }: OwnerCornerProps) {
  if (onEdit) {
    return <VyImageView name="new_edit" accessibilityLabel="编辑" style={styles.edit} onPress={onEdit} />;
  }
  if (!owner) return null;
  return (
    <VyText selectable={false} numberOfLines={1} style={styles.owner}>
      {owner}
    </VyText>
  );
}

const styles = StyleSheet.create({
  edit: { width: px2dp(20), height: px2dp(20), marginLeft: px2dp(8) },
  owner: { maxWidth: px2dp(100), marginLeft: px2dp(8), color: '#999999', fontSize: FontSize.fs_13 },
});
