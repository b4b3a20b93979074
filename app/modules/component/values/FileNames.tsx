import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { type FileLinkType, fileLinks } from './fileLinks';
import type { ValueProps } from './ShownItem';

/** Files by their names, one a line. */
export const fileNamesOf = (type: FileLinkType) =>
  function FileNames({ item }: ValueProps) {
    const links = fileLinks(type, item);
    if (links.length === 0) return <VyText>-</VyText>;
    return (
      <View style={styles.list}>
        {links.map(({ text, open }, index) => (
          <VyText
            key={index}
            accessibilityRole="link"
            selectable={false}
            style={[styles.link, type === 'fileList' && styles.file]}
            onPress={open}
          >
            {text || '未命名文件'}
          </VyText>
        ))}
      </View>
    );
  };

const styles = StyleSheet.create({
  list: { gap: px2dp(8) },
  link: { color: color.pdf_blue, lineHeight: px2dp(20) },
  file: { color: color.red },
});
