import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { subtitleStyle } from '@/form/listStyles';
import { px2dp } from '@/VyComponent/base/metrics';
import { StyleTransformDp } from '@/VyComponent/base/styleTransform';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { TagRow } from '../display/TagRow';
import { textAction } from '../values/textAction';
import { Value } from '../values/Value';
import { gridRows, type InfoCardItem } from './InfoCardItem';

type Length = number | `${number}px` | `${number}%`;

export interface InfoCardContentProps<Item extends InfoCardItem = InfoCardItem> {
  data?: readonly Item[];
  /** One item per row, with the label beside its value. */
  horizontalLayout?: boolean;
  /** Two columns, each label beside its value. */
  doubleRow?: boolean;
  /** The width of labels that are beside their values. */
  labelWidth?: Length;
  /** The width of the left one of two columns. */
  leftWidth?: Length;
  /** Renders an item instead of its label and value. */
  renderItem?: (item: Item, index: number) => ReactNode;
  /** Shown for missing values; "invisible" shows nothing. */
  defaultContent?: string;
  textLabelStyle?: StyleProp<TextStyle>;
  textValueStyle?: StyleProp<TextStyle>;
  onPressTextValueStyle?: StyleProp<TextStyle>;
  /** Users can select and copy the texts. */
  selectable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Labels and values of a record, in one column or two. */
export function InfoCardContent<Item extends InfoCardItem>({
  data = [],
  horizontalLayout = false,
  doubleRow = false,
  labelWidth = '100px',
  leftWidth = '120px',
  renderItem,
  defaultContent = '',
  textLabelStyle,
  textValueStyle,
  onPressTextValueStyle,
  selectable,
  style,
}: InfoCardContentProps<Item>) {
  const items = data.filter(({ visible = true }) => visible);
  const rows = horizontalLayout ? items.map(item => [item]) : gridRows(items);
  const beside = horizontalLayout || doubleRow;
  const label = [styles.label, beside && widthOf(labelWidth), textLabelStyle];

  const labelled = (item: Item) => (
    <>
      {!!item.name && (
        <VyText selectable={false} style={label}>
          {item.name}
        </VyText>
      )}
      <View style={beside && styles.fill}>
        <Value
          item={item}
          defaultContent={defaultContent}
          selectable={selectable}
          textStyle={textValueStyle}
          pressableStyle={onPressTextValueStyle}
        />
        {item.subTags && <TagRow hollow color="red" tags={item.subTags} />}
      </View>
    </>
  );

  if (rows.length === 0) return null;
  return (
    <View style={[styles.grid, style]}>
      {rows.map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((item, column) => {
            const isLeft = column === 0 && !beside && !item.alone;
            const place = [isLeft ? widthOf(leftWidth) : styles.fill, beside ? styles.beside : styles.above];
            const drawn = renderItem ? renderItem(item, items.indexOf(item)) : !item.hidden && labelled(item);
            return item.wholeLine ? (
              <VyTouch key={column} hitArea={false} style={place} onPress={() => textAction(item)?.run()}>
                {drawn}
              </VyTouch>
            ) : (
              <View key={column} style={place}>
                {drawn}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const widthOf = (width: Length) => StyleTransformDp<ViewStyle>({ width });

const styles = StyleSheet.create({
  grid: { gap: px2dp(8) },
  row: { flexDirection: 'row', gap: px2dp(8) },
  fill: { flex: 1 },
  beside: { flexDirection: 'row' },
  above: { gap: px2dp(4) },
  label: { ...subtitleStyle, lineHeight: px2dp(20) },
});
