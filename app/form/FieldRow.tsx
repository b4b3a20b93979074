import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { StyleTransformDp, type VyTextStyle } from '@/VyComponent/base/styleTransform';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { FieldBase } from './fields';

/** How a row sits among the others of its section; the form works it out. */
export interface RowEdges {
  roundTop?: boolean;
  roundBottom?: boolean;
  /** Hairline under the row. */
  line?: boolean;
  /** The row failed the last validation. */
  wrong?: boolean;
}

export interface FieldRowProps
  extends
    RowEdges,
    Pick<FieldBase, 'title' | 'required' | 'requiredContent' | 'itemViewTip' | 'footer' | 'titleStyle'> {
  /** The form's own style of titles, over the field's. */
  formTitleStyle?: VyTextStyle;
  /** The main line to the right of the title. */
  right?: ReactNode;
  /** Under the main line. */
  children?: ReactNode;
}

/** The frame of every field: the mark and the title, the widget beside or under them, corners and hairline. */
export function FieldRow({
  title,
  required,
  requiredContent,
  itemViewTip,
  footer,
  titleStyle,
  formTitleStyle,
  right,
  children,
  roundTop,
  roundBottom,
  line,
  wrong,
}: FieldRowProps) {
  return (
    <View
      style={[
        styles.row,
        roundTop && styles.roundTop,
        roundBottom && styles.roundBottom,
        line && styles.line,
      ]}
    >
      <View style={styles.main}>
        <VyText style={styles.mark}>{requiredContent ?? (required ? '*' : '')}</VyText>
        <VyText
          style={[
            styles.title,
            StyleTransformDp(titleStyle),
            StyleTransformDp(formTitleStyle),
            wrong && styles.wrong,
          ]}
        >
          {title}
        </VyText>
        {itemViewTip?.()}
        {right}
      </View>
      {footer?.()}
      {children}
    </View>
  );
}

const RADIUS = px2dp(8);

const styles = StyleSheet.create({
  row: { backgroundColor: color.white, overflow: 'hidden' },
  roundTop: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  roundBottom: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  line: { borderBottomWidth: px2dp(1), borderBottomColor: color.line_tertiary },
  main: { flexDirection: 'row', alignItems: 'center', minHeight: px2dp(52), paddingRight: px2dp(15) },
  mark: { width: px2dp(16), textAlign: 'center', color: color.red, fontWeight: 'bold' },
  title: { width: px2dp(120), marginLeft: px2dp(2), marginRight: px2dp(10) },
  wrong: { color: color.red },
});
