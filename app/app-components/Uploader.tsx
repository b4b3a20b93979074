import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { doubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { BESIDE_TEXT } from '@/VyComponent/base/TouchTarget';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Button } from './Button';
import { Icons } from './icons/Icons';
import { Item, ItemSection } from './Item';
import { type UploaderProps, useUploader } from './useUploader';

/**
 * A button to upload files, and the names of the uploaded files below it.
 * @deprecated Use a field of the type `fileUpload`.
 */
export function Uploader(props: UploaderProps) {
  const { files, isMax, onAddPress, onDeletePress } = useUploader(props);
  return (
    <View>
      <Button size="sm" disabled={isMax} style={styles.add} onPress={onAddPress}>
        上传文件
      </Button>
      {files.map(({ fileId, fileName = '' }, index) => (
        <Item key={fileId ?? index} style={styles.file}>
          <ItemSection>
            <VyText numberOfLines={1} style={styles.name}>
              {fileName}
            </VyText>
          </ItemSection>
          <ItemSection side>
            <VyTouch
              accessibilityLabel={`删除${fileName}`}
              hitArea={BESIDE_TEXT}
              onPress={() => {
                doubleTapGuard.block();
                onDeletePress(index);
              }}
            >
              <Image source={Icons.closeCircleFilled} style={styles.icon} />
            </VyTouch>
          </ItemSection>
        </Item>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  add: { marginTop: 8, alignSelf: 'flex-start' },
  file: { paddingVertical: 16 },
  name: { fontSize: 14, lineHeight: 22 },
  icon: { width: 16, height: 16 },
});
