import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/app-components/Button';
import { Dialog, type DialogHandle } from '@/app-components/Dialog';
import { Footer } from '@/app-components/Footer';
import { runTask } from '@/kit/screen/runTask';
import { sharePicture } from '@/platform/sharePicture';

interface PosterDialogProps {
  ref?: Ref<DialogHandle>;
  /** The file name of the picture. */
  name: string;
  children: ReactNode;
}

/** Previews its content as a picture, which the user can share with other apps. */
export function PosterDialog({ ref, name, children }: PosterDialogProps) {
  const dialog = useRef<DialogHandle>(null);
  useImperativeHandle(ref, () => dialog.current!, []);
  const poster = useRef<View>(null);

  const hide = () => dialog.current?.hide();
  const make = () =>
    sharePicture(poster, name).catch(error => {
      $warn('[Poster]', error);
      throw new Error('海报生成失败，请重试');
    });
  const share = () => runTask(() => make().finally(hide), { title: '正在生成海报' });

  return (
    <Dialog ref={dialog} style={styles.box}>
      <ScrollView style={styles.scroll}>
        <View ref={poster} collapsable={false}>
          {children}
        </View>
      </ScrollView>
      <Footer round>
        <Button fullWidth type="secondary" onPress={hide}>
          取消
        </Button>
        <Button fullWidth onPress={share}>
          分享
        </Button>
      </Footer>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { width: '92%', maxHeight: '90%' },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
