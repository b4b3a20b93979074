import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import type { ValueProps } from './ShownItem';
import { type PictureType, thumbnails } from './thumbnails';

/** Thumbnails side by side. A press opens the picture in full size. */
export const pictureRowOf = (type: PictureType) =>
  function PictureRow({ item }: ValueProps) {
    const pictures = thumbnails(type, item);
    if (pictures.length === 0) return <VyText>-</VyText>;
    const own = { img: item.style, imgList: undefined, idCard: item.idCardViewStyle }[type];
    return (
      <View style={styles.row}>
        {pictures.map(({ uri, open }, index) => (
          <VyImageView
            key={index}
            source={{ uri }}
            showPrivate
            resizeMode="cover"
            accessibilityLabel={`${item.name || '图片'} ${index + 1}`}
            style={[styles.picture, styles[type], own]}
            onPress={open}
          />
        ))}
      </View>
    );
  };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: px2dp(8), marginTop: px2dp(2) },
  picture: { borderRadius: px2dp(4) },
  img: { width: px2dp(64), height: px2dp(64) },
  imgList: { width: px2dp(76), height: px2dp(76) },
  idCard: { width: px2dp(80), height: px2dp(50) },
});
