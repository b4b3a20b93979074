import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface OptionLineProps {
  label: string;
  /** Further text under the label. */
  detail?: string;
  /** The option is chosen, or the options under it are shown. */
  active: boolean;
  /** Can't be chosen. */
  disabled?: boolean;
  icon?: ReactNode;
  /** Leaves out the hairline, as the parent option has one in the same place. */
  bare?: boolean;
  onPress: () => void;
  /** The options under this one in a tree. */
  children?: ReactNode;
}

/** One option in a sheet. */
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
