import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { StyleTransformDp, type VyTextStyle } from '@/VyComponent/base/styleTransform';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { FieldNote } from './FieldNote';
import type { FieldBase } from './fields';
import { IconTextButton } from './IconTextButton';
import { lineStyle } from './listStyles';
import type { RowEdges } from './rowEdges';

export interface FieldRowProps extends Partial<RowEdges>, Omit<FieldBase, 'rules' | 'defaultValue'> {
  /** The form's style for all titles. It overrides the field's own `titleStyle`. */
  formTitleStyle?: VyTextStyle;
  /** Shown at the top of the first row of a section. */
  header?: ReactNode;
  /** The field's error message. */
  error?: ReactNode;
  /** Shows a spinner while something is being loaded for the field. */
  busy?: boolean;
  onDelete?: () => void;
  viewRef?: Ref<View>;
  rowStyle?: StyleProp<ViewStyle>;
  /** Shown to the right of the title. */
  right?: ReactNode;
  /** For content that is often several lines high: "*" and title are aligned with its first line. */
  tall?: boolean;
  /** Shown under the main line. */
  children?: ReactNode;
}

/** The frame of every field: "*" and title, the widget beside or under them, corners, hairline and error message. */
export function FieldRow({
  title,
  required,
  requiredContent,
  itemViewTip,
  titleStyle,
  formTitleStyle,
  topDesc,
  footer,
  deletable,
  notBottomLine,
  first,
  last = true,
  gap,
  roundTop,
  roundBottom,
  header,
  error,
  busy,
  onDelete,
  viewRef,
  rowStyle,
  right,
  tall,
  children,
}: FieldRowProps) {
  return (
    <>
      {typeof topDesc === 'string' ? <VyText>{topDesc}</VyText> : topDesc}
      <View
        ref={viewRef}
        style={[
          styles.row,
          roundTop && styles.roundTop,
          roundBottom && styles.roundBottom,
          !last && !(children && notBottomLine) && lineStyle.bottom,
          gap && styles.gap,
          rowStyle,
        ]}
      >
        {first && header}
        <View style={[styles.main, tall && styles.tall]}>
          <VyText style={styles.mark}>{requiredContent ?? (required ? '*' : '')}</VyText>
          <VyText
            style={[
              styles.title,
              StyleTransformDp(titleStyle),
              styles.beside,
              StyleTransformDp(formTitleStyle),
              !right && styles.alone,
            ]}
          >
            {title}
          </VyText>
          {itemViewTip?.()}
          {right}
          {busy && <DelayedSpinner style={styles.busy} />}
        </View>
        {error}
        {typeof footer === 'string' ? <FieldNote text={footer} color={color.text_tertiary} /> : footer?.()}
        {children}
        {deletable && (
          <IconTextButton
            text="删除"
            iconName="form_icon_delete"
            style={lineStyle.top}
            onPress={() => onDelete?.()}
          />
        )}
      </View>
    </>
  );
}

const RADIUS = px2dp(8);
const TITLE = px2dp(120);

const styles = StyleSheet.create({
  row: { backgroundColor: color.white },
  roundTop: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
  roundBottom: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS, overflow: 'hidden' },
  gap: { marginBottom: px2dp(8) },
  main: { flexDirection: 'row', alignItems: 'center', minHeight: px2dp(52), paddingRight: px2dp(15) },
  tall: { alignItems: 'flex-start', paddingVertical: px2dp(16) },
  mark: { width: px2dp(16), textAlign: 'center', color: color.red, fontWeight: 'bold' },
  title: { marginLeft: px2dp(2), marginRight: px2dp(10), fontWeight: '400' },
  beside: { width: TITLE },
  // Titles only have a fixed width to align what is beside them.
  alone: { width: 'auto', minWidth: TITLE, flexShrink: 1 },
  // Covers the arrow, so that the layout doesn't shift.
  busy: { position: 'absolute', right: px2dp(11), backgroundColor: color.white },
});
