import { useRef } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { px2dp } from './metrics';
import type { OverlayHandle } from './Overlay';
import { color, FontSize } from './theme';
import { VyHomeIndicatorPlaceholder } from './VyHomeIndicatorPlaceholder';
import { VySimpleModal } from './VySimpleModal';
import { VyText } from './VyText';
import { windows } from './windows';

const CANCEL = '取消';

/** Shows an action sheet. Resolves after it closes: with the chosen entry, or with undefined if the user cancels. */
export const chooseAction = <Entry extends string>(entries: readonly Entry[]): Promise<Entry | undefined> =>
  windows
    .present<number>(answer => <ActionSheet entries={entries} onClose={answer} />)
    .then(index => entries[index]);

interface ActionSheetProps {
  entries: readonly string[];
  onClose: (index: number) => void;
}

function ActionSheet({ entries, onClose }: ActionSheetProps) {
  const modal = useRef<OverlayHandle>(null);
  const chosen = useRef(-1);
  const choose = (index: number) => {
    chosen.current = index;
    void modal.current?.close();
  };
  return (
    <VySimpleModal
      ref={modal}
      visible
      heightAuto
      viewBackgroundColor={color.bg_secondary}
      style={styles.sheet}
      onClose={() => onClose(chosen.current)}
    >
      {[...entries, CANCEL].map((entry, index) => (
        <TouchableOpacity
          key={entry}
          accessibilityRole="button"
          style={[styles.entry, entry === CANCEL && styles.cancel]}
          onPress={() => choose(index)}
        >
          <VyText style={styles.text} selectable={false}>
            {entry}
          </VyText>
        </TouchableOpacity>
      ))}
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: px2dp(12), borderTopRightRadius: px2dp(12) },
  entry: {
    height: px2dp(54),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line_secondary,
  },
  cancel: { marginTop: px2dp(8), borderBottomWidth: 0 },
  text: { fontSize: FontSize.fs_16 },
});
