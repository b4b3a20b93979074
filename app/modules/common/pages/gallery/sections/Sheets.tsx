/*
 * Gathers the components that open above or within a page: slide, simple and scale modals, a
 * popup, a menu and a bottom sheet. They are opened in different ways. `Opener` passes `visible`
 * and a `close` function to its child, the popup is driven through a handle, and the bottom sheet
 * follows a state variable of this component. The menu wraps the icon that belongs to it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { OptionMenu } from '@/VyComponent/base/OptionMenu';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { VyBottomSheets } from '@/VyComponent/base/VyBottomSheets';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyPopup } from '@/VyComponent/base/VyPopup';
import { VyScaleModal } from '@/VyComponent/base/VyScaleModal';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VySlideModal } from '@/VyComponent/base/VySlideModal';
import { VyText } from '@/VyComponent/base/VyText';
import { Opener } from '../Opener';
import { Sample } from '../Sample';

/**
 * Shared by the popup and the option menu. Each entry's handler closes over its own name, so
 * pressing one shows that name in a toast.
 */
const actions = ['编辑', '转移负责人', '删除'].map(name => ({ name, onPress: () => $toast(name) }));

export function Sheets() {
  // Used by the first modal's confirm button, which closes through the modal's own handle;
  // `onClose` gets the function from `Opener` instead.
  const slide = useRef<OverlayHandle>(null);
  // Passed as the `VyModalRef` prop and not as `ref`. It is null until the popup has mounted,
  // hence the optional call in the button's handler.
  const popup = useRef<{ setVisible: (flag: boolean) => void }>(null);
  // Changed only by the toggle button: the sheet receives the value but no callback to set it.
  const [panel, setPanel] = useState(false);
  return (
    <>
      <Sample name="VySlideModal" row>
        <Opener title="BASE">
          {(visible, close) => (
            <VySlideModal
              ref={slide}
              visible={visible}
              onClose={close}
              onConfirm={() => void slide.current?.close()}
            />
          )}
        </Opener>
        <Opener title="BOTTOM">
          {(visible, close) => (
            <VySlideModal
              type="BOTTOM_BUTTON"
              title="选择物流信息"
              visible={visible}
              onClose={close}
              heightAuto
            >
              <View style={styles.content} />
            </VySlideModal>
          )}
        </Opener>
      </Sample>
      <Sample name="VySimpleModal，VyScaleModal，VyPopup" row>
        <Opener title="fade">
          {(visible, close) => (
            <VySimpleModal animationType="fade" viewHeight={px2dp(270)} visible={visible} onClose={close} />
          )}
        </Opener>
        <Opener title="scale">
          {(visible, close) => <VyScaleModal visible={visible} onClose={close} />}
        </Opener>
        <VyButton
          size="medium"
          theme="secondary"
          title="popup"
          onPress={() => popup.current?.setVisible(true)}
        />
        <VyPopup VyModalRef={popup} dataList={actions} />
      </Sample>
      <Sample name="OptionMenu" row>
        <OptionMenu options={actions}>
          <VyImageView name="new_more" style={styles.more} />
        </OptionMenu>
      </Sample>
      <Sample name="VyBottomSheets">
        <View style={styles.screen}>
          <VyButton size="medium" theme="secondary" title="开关" onPress={() => setPanel(!panel)} />
          <VyBottomSheets isActive={panel} panelLargeHeightPercentage={30} panelSmallHeightPercentage={15}>
            {CONTENT}
          </VyBottomSheets>
        </View>
      </Sample>
    </>
  );
}

/**
 * Can stand below `Sheets` because it is read on rendering. As a constant it is the same element
 * each time the panel is toggled.
 */
const CONTENT = <VyText textAlign="center">向上拖动</VyText>;

/**
 * In `screen` the negative side margin and the padding are equal, so they cancel out: the
 * background reaches 24 further on both sides while the content keeps its place.
 */
const styles = StyleSheet.create({
  content: { height: px2dp(120) },
  more: { width: px2dp(15), height: px2dp(20) },
  screen: {
    height: px2dp(260),
    marginHorizontal: -px2dp(24),
    padding: px2dp(24),
    backgroundColor: '#f1f3f5',
  },
});
