import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toList } from '@/api/normalizeReply';
import { read } from '@/form/choosers/Option';
import { px2dp } from '@/VyComponent/base/metrics';
import { ColorTag, type ColorTagProps } from './ColorTag';

export interface TagRecord {
  name?: string | null;
  color?: string | null;
  reverse?: boolean;
}

/** A tag: either its text, or an object that may have a colour of its own. */
export type Tag = TagRecord | string | false | null | undefined;

interface TagRowProps extends Pick<ColorTagProps, 'hollow' | 'color' | 'renderTitle'> {
  tags: readonly Tag[];
  /** The field that holds a tag's text. */
  textField?: string;
  style?: StyleProp<ViewStyle>;
}

/** The tags of a record, wrapped onto several lines if necessary. Tags without a text are left out. */
export function TagRow({ tags, textField = 'name', color, style, ...look }: TagRowProps) {
  const shown = toList<Tag>(tags)
    .map(tag =>
      typeof tag === 'object'
        ? { ...tag, name: read(tag, textField) as TagRecord['name'] }
        : { name: tag || '' },
    )
    .filter(tag => tag.name);
  if (shown.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {shown.map((tag, index) => (
        <ColorTag
          key={index}
          {...look}
          title={tag.name}
          color={tag.color || color}
          reverse={tag.reverse}
          style={styles.tag}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: px2dp(6), marginTop: px2dp(8) },
  // The row's `gap` separates the tags.
  tag: { marginRight: 0, marginBottom: 0 },
});
