import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import type { PictureName } from '@/VyComponent/common/images/images';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { BESIDE_TEXT } from '@/VyComponent/base/TouchTarget';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface ChosenRowProps {
  /** The field's title. Screen readers read it together with the chosen value. */
  title?: string;
  /** The text of the chosen value; empty if there is none. */
  text: string;
  placeholder: string;
  numberOfLines?: number;
  disabled?: boolean;
  /** The colour of the text while the row is disabled. */
  disabledColor?: string;
  /** Shows a spinner and ignores presses. */
  busy?: boolean;
  /** Adds the icon that clears the field. */
  onClear?: () => void;
  iconText?: string;
  icon?: PictureName;
  iconSize?: number;
  onPress: () => void;
}

/** The content of a field whose value is chosen, not typed. A press anywhere on it opens the choice. */
export function ChosenRow({
  title = '',
  text,
  placeholder,
  numberOfLines = 1,
  disabled = false,
  disabledColor = color.text_secondary,
  busy = false,
  onClear,
  iconText,
  icon = 'form_icon_right',
  iconSize = 12,
  onPress,
}: ChosenRowProps) {
  const size = px2dp(iconSize);
  const shown = text || placeholder;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={shown.includes(title) ? shown : `${title}，${shown}`}
      disabled={disabled || busy}
      style={styles.row}
      onPress={onPress}
    >
      <VyText
        style={[styles.text, disabled && { color: disabledColor }, !text && styles.placeholder]}
        numberOfLines={text ? numberOfLines : undefined}
        selectable={false}
      >
        {shown}
      </VyText>
      {onClear && (
        <VyTouch
          accessibilityLabel={`清除${title}`}
          hitArea={BESIDE_TEXT}
          style={styles.clear}
          onPress={onClear}
        >
          <VyImageView name="form_icon_delete_gray" style={styles.clearIcon} />
        </VyTouch>
      )}
      {!!iconText && <VyText style={styles.iconText}>{iconText}</VyText>}
      {busy ? (
        <ActivityIndicator size="small" color={color.text_tertiary} accessibilityLabel="加载中" />
      ) : (
        !disabled && <VyImageView name={icon} style={{ width: size, height: size }} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, alignSelf: 'stretch', minHeight: px2dp(44), flexDirection: 'row', alignItems: 'center' },
  // Not a padding: browsers would show the top of the next, cut-off line in it.
  text: { flex: 1, marginVertical: px2dp(8), fontWeight: '400' },
  placeholder: { color: '#cccccc' },
  clear: { marginHorizontal: px2dp(4) },
  clearIcon: { width: px2dp(16), height: px2dp(16) },
  iconText: { marginRight: px2dp(5) },
});
