/*
 * Shows labelled values by translating them into the items of `InfoCardContent`, with an optional
 * `SectionTitle` above the card. The title and the card are siblings in a fragment, so `style`
 * reaches only the card.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { InfoCardContent } from '../InfoCard/InfoCardContent';
import type { InfoCardItem } from '../InfoCard/InfoCardItem';
import { SectionTitle } from './SectionTitle';

/**
 * Fields other than `label` and `content` go to `InfoCardContent` unchanged.
 */
interface DescriptionsItem extends Omit<InfoCardItem, 'name' | 'value'> {
  label: string;
  content?: unknown;
}

interface DescriptionsProps {
  dataSource?: readonly DescriptionsItem[];
  defaultContent?: string;
  /**
   * Any object shows the title row, even an empty one; leave it out to have none.
   */
  formTitle?: { title?: string; tips?: string };
  formTitleStyle?: StyleProp<ViewStyle>;
  formTitleViewStyle?: StyleProp<ViewStyle>;
  /** The style of the column of labels. */
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Ends up on the same text as `labelStyle` and wins where both set a property.
   * `contentTextStyle` relates to `contentStyle` in the same way.
   */
  labelTextStyle?: StyleProp<TextStyle>;
  /** The style of the column of contents. */
  contentStyle?: StyleProp<TextStyle>;
  contentTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The data of a record, line by line on a white card. */
export function Descriptions({
  dataSource = [],
  defaultContent = '-',
  formTitle,
  formTitleStyle,
  formTitleViewStyle,
  labelStyle,
  labelTextStyle,
  contentStyle,
  contentTextStyle,
  style,
}: DescriptionsProps) {
  // `name` and `value` are written after the spread, so they always come from `label` and
  // `content`. For example, `{ label: 'A', content: 1 }` becomes `{ name: 'A', value: 1 }`.
  return (
    <>
      {formTitle && (
        <SectionTitle {...formTitle} style={formTitleStyle} titleViewStyle={formTitleViewStyle} />
      )}
      <InfoCardContent
        horizontalLayout
        data={dataSource.map(({ label, content, ...item }) => ({ ...item, name: label, value: content }))}
        defaultContent={defaultContent}
        labelWidth="80px"
        textLabelStyle={[styles.label, labelStyle, labelTextStyle]}
        textValueStyle={[contentStyle, contentTextStyle]}
        onPressTextValueStyle={styles.link}
        style={[styles.box, style]}
      />
    </>
  );
}

/**
 * `box` and `label` come first in their style arrays, so the caller's styles override them. `link`
 * is passed on its own, and no prop changes it.
 */
const styles = StyleSheet.create({
  box: {
    paddingHorizontal: px2dp(16),
    paddingVertical: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  label: { marginRight: px2dp(24), fontSize: FontSize.fs_13 },
  link: { color: color.pdf_blue },
});
