import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { lineStyle } from '@/form/listStyles';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { useRowState } from '@/VyComponent/base/useRowState';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

/** A section of a card that is collapsed until the user expands it. */
export function FoldedSection({ name, children }: { name: string; children: ReactNode }) {
  const [open, setOpen] = useRowState(false);
  return (
    <View style={[styles.section, lineStyle.top]}>
      {open && children}
      <VyTouch aria-expanded={open} style={styles.toggle} onPress={() => setOpen(!open)}>
        <VyText selectable={false} style={styles.text}>
          {(open ? '收起' : '展开') + name}
        </VyText>
        <VyImageView name={open ? 'option_icon_pack_small' : 'option_icon_open_small'} style={styles.icon} />
      </VyTouch>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: px2dp(8) },
  toggle: {
    marginTop: px2dp(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px2dp(4),
  },
  text: { color: color.text_secondary, fontSize: FontSize.fs_13 },
  icon: { width: px2dp(12), height: px2dp(12) },
});
