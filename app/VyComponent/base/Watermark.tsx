import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userStore } from '@/stores/userStore';
import { ImageViewerWatermark, type ImageViewerWatermarkProps } from './ImageViewerWatermark';
import { BAR_HEIGHT } from './titleBar/BarContent';

const PLAIN_PAGES = ['InitScreen', 'Login', 'Tab', 'AddressPickerPage', 'VyCityPicker'];

interface WatermarkProps extends Omit<ImageViewerWatermarkProps, 'content'> {
  /** Shows or hides the watermark until the user or the screen changes. */
  ref?: Ref<{ show: () => void; hide: () => void }>;
}

/** Repeats the signed-in user's name and phone number over most screens, below the title bar. */
export const Watermark = observer(function Watermark({ ref, ...look }: WatermarkProps) {
  const { top } = useSafeAreaInsets();
  const { currentPage, userInfo } = userStore;
  const { realName, mobile } = userInfo;
  const [override, setOverride] = useState({ at: '', visible: false });

  const content = `${realName} ${mobile}`;
  const now = `${content} ${currentPage}`;
  // Any change ends `show` and `hide` for good, even if the user returns to the same screen.
  if (override.at && override.at !== now) setOverride({ at: '', visible: false });
  useImperativeHandle(ref, () => ({
    show: () => setOverride({ at: now, visible: true }),
    hide: () => setOverride({ at: now, visible: false }),
  }));

  const isVisibleByDefault = Boolean(realName && mobile) && !PLAIN_PAGES.includes(currentPage);
  if (!(override.at === now ? override.visible : isVisibleByDefault)) return null;
  return (
    <View style={[styles.layer, { top: top + BAR_HEIGHT }]}>
      <ImageViewerWatermark {...look} content={content} />
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden', pointerEvents: 'none' },
});
