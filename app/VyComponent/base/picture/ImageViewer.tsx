import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { GestureViewer } from 'react-native-gesture-image-viewer';
import { useWindowSize } from '@/platform/window';
import { checkPermission, PERMISSION } from '@/services/phone/checkPermission';
import { userStore } from '@/stores/userStore';
import { chooseAction } from '../chooseAction';
import { ImageViewerWatermark } from '../ImageViewerWatermark';
import { px2dp } from '../metrics';
import { Overlay } from '../Overlay';
import { VyText } from '../VyText';
import { DownloadImage } from './DownloadImage';
import type { ViewerPicture } from './ImageViewerContext';
import { ViewerPage } from './ViewerPage';

export interface ImageViewerProps {
  images: ViewerPicture[];
  index: number;
  onClose: () => void;
}

/** Pictures full-screen: pinch or double tap to zoom, swipe between them, tap or swipe down to leave. */
export const ImageViewer = observer(function ImageViewer({ images, index, onClose }: ImageViewerProps) {
  const { width, height } = useWindowSize();
  const [savedAt, setSavedAt] = useState(0);
  useEffect(() => {
    if (!savedAt) return;
    const timer = setTimeout(() => setSavedAt(0), 1500);
    return () => clearTimeout(timer);
  }, [savedAt]);

  const isAsking = useRef(false);
  const offerSave = async ({ url }: ViewerPicture) => {
    isAsking.current = true;
    const answer = await chooseAction(['保存图片']);
    isAsking.current = false;
    if (!answer) return;
    await checkPermission(PERMISSION.WRITE_EXTERNAL_STORAGE);
    try {
      await DownloadImage(url);
      $toast('保存成功！');
      setSavedAt(Date.now());
    } catch (error) {
      $error('[ImageViewer]', error);
      $toast('保存失败');
    }
  };

  const { realName = '', mobile = '' } = userStore.userInfo;
  return (
    <Overlay visible label="图片" maskStyle={styles.clear} style={styles.fill} onRequestClose={onClose}>
      <GestureHandlerRootView style={styles.window}>
        <GestureViewer
          data={images}
          initialIndex={index}
          width={width}
          height={height}
          maxZoomScale={4}
          pageSpacing={px2dp(16)}
          // In a browser, releasing the mouse after a long press also counts as a click.
          onSingleTap={() => !isAsking.current && onClose()}
          onDismiss={onClose}
          renderItem={picture => <ViewerPage url={picture.url} onHold={() => offerSave(picture)} />}
        />
      </GestureHandlerRootView>
      <ImageViewerWatermark content={`${realName} ${mobile}`} />
      {savedAt > 0 && (
        <View style={styles.saved}>
          <VyText style={styles.savedText}>保存成功!</VyText>
        </View>
      )}
    </Overlay>
  );
});

const styles = StyleSheet.create({
  window: { flex: 1 },
  fill: { alignItems: 'stretch' },
  clear: { backgroundColor: 'transparent' },
  saved: {
    position: 'absolute',
    top: 100,
    alignSelf: 'center',
    width: px2dp(80),
    height: px2dp(28),
    borderRadius: px2dp(14),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F9F5F5',
  },
  savedText: { color: '#333' },
});
