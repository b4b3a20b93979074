import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { type FileLinkType, fileLinks } from './fileLinks';
import type { ValueProps } from './ShownItem';
import { LINE_HIT_AREA } from './TextValue';

/** Lists files by name, one per line. */
export const fileNamesOf = (type: FileLinkType) =>
  function FileNames({ item }: ValueProps) {
    const links = fileLinks(type, item);
    if (links.length === 0) return <VyText>-</VyText>;
    return (
      <View style={styles.list}>
        {links.map(({ text, open }, index) => (
          <VyTouch key={index} accessibilityRole="link" hitArea={LINE_HIT_AREA} onPress={open}>
            <VyText selectable={false} style={[styles.link, type === 'fileList' && styles.file]}>
              {text || '未命名文件'}
            </VyText>
          </VyTouch>
        ))}
      </View>
    );
  };

const styles = StyleSheet.create({
  list: { gap: px2dp(8) },
  link: { color: color.pdf_blue, lineHeight: px2dp(20) },
  file: { color: color.red },
});
