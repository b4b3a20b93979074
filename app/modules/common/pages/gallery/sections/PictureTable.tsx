/*
 * Lists the pictures of the images map under their names, four to a row. At first only a button
 * with their number is rendered; pressing it sets the state that replaces the button by the table.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { images, type PictureName } from '@/VyComponent/common/images/images';

/**
 * Object.keys is typed as string[], so the cast is needed to pass a name on as a PictureName.
 */
const names = Object.keys(images) as PictureName[];

/** All named pictures. They only load on request, as there are so many. */
export function PictureTable() {
  const [open, setOpen] = useState(false);
  // Returning early keeps the picture elements from being created at all. Nothing sets open back
  // to false, so the table stays until the component is mounted anew.
  if (!open) {
    return (
      <VyButton
        size="small"
        theme="secondary"
        title={`显示全部 ${names.length} 张`}
        style={styles.more}
        onPress={() => setOpen(true)}
      />
    );
  }
  return (
    <View style={styles.table}>
      {names.map(name => (
        <View key={name} style={styles.entry}>
          <VyImageView name={name} style={styles.picture} />
          <VyText style={styles.name}>{name}</VyText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  more: { marginTop: px2dp(12) },
  table: { flexDirection: 'row', flexWrap: 'wrap', marginTop: px2dp(10) },
  entry: { width: '25%', alignItems: 'center', padding: px2dp(4) },
  picture: { width: px2dp(40), height: px2dp(40), backgroundColor: '#f1f3f5' },
  name: { fontSize: px2dp(9), textAlign: 'center', color: '#666' },
});
