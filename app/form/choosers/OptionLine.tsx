import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface OptionLineProps {
  label: string;
  /** Further lines under the label. */
  detail?: string;
  /** Chosen, or open to what lies under it. */
  active: boolean;
  /** Can't be chosen. */
  disabled?: boolean;
  icon?: ReactNode;
  /** Without a line under it: what it belongs to has one there already. */
  bare?: boolean;
  onPress: () => void;
  /** What lies under it. */
  children?: ReactNode;
}

/** One option of a list that slides up. */
export function OptionLine({
  label,
  detail,
  active,
  disabled,
  icon,
  bare,
  onPress,
  children,
}: OptionLineProps) {
  return (
    <View style={[styles.box, bare && styles.bare]}>
      <TouchableOpacity
        accessibilityRole="menuitem"
        aria-selected={active}
        disabled={disabled}
        style={styles.line}
        onPress={onPress}
      >
        <View style={styles.texts}>
          <VyText
            style={[active && styles.active, disabled && styles.disabled]}
            numberOfLines={2}
            selectable={false}
          >
            {label}
          </VyText>
          {!!detail && (
            <VyText style={styles.detail} selectable={false}>
              {detail}
            </VyText>
          )}
        </View>
        {icon}
      </TouchableOpacity>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: px2dp(12), borderBottomWidth: 1, borderBottomColor: color.line_secondary },
  bare: { borderBottomWidth: 0 },
  line: {
    minHeight: px2dp(40),
    paddingVertical: px2dp(4),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  texts: { flex: 1 },
  detail: { color: color.text_secondary, fontSize: FontSize.fs_12, lineHeight: px2dp(18) },
  disabled: { color: color.text_quaternary },
  active: { color: color.red, fontWeight: '500' },
});
