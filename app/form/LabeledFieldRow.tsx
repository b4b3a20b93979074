import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';
import { FieldRow } from './FieldRow';

interface LabeledFieldRowProps {
  /** Without a title, the content starts at the left. */
  title?: string;
  required?: boolean;
  /** Shown after the content. */
  suffix?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A form row for content that doesn't belong to a `Form`. */
export const LabeledFieldRow = ({ title, required, suffix, style, children }: LabeledFieldRowProps) => (
  <FieldRow
    title={title}
    required={required}
    formTitleStyle={title ? styles.title : styles.noTitle}
    rowStyle={style}
    right={
      <View style={styles.content}>
        <View style={styles.children}>{children}</View>
        {!!suffix && <VyText>{suffix}</VyText>}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  title: { width: px2dp(88) },
  noTitle: { width: 0, marginHorizontal: 0 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  children: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});
