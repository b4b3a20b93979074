import type { TextStyle, ViewStyle } from 'react-native';
import { px2dp } from './metrics';
import { color, FontSize } from './theme';

interface SizePreset {
  box: ViewStyle;
  label?: TextStyle;
}

const size = (
  width: number | undefined,
  height: number,
  font: keyof typeof FontSize,
  radius?: number,
): SizePreset => ({
  box: {
    height: px2dp(height),
    ...(width !== undefined && { width: px2dp(width) }),
    ...(radius !== undefined && { borderRadius: px2dp(radius) }),
  },
  label: { fontSize: FontSize[font] },
});

const sizes = {
  large: {
    // Not scaled: the same width on every phone.
    box: { width: 343, maxWidth: '100%', height: px2dp(40), borderRadius: px2dp(20) },
    label: { fontSize: FontSize.fs_15, fontWeight: '600' },
  },
  small: size(166, 32, 'fs_14', 16),
  medium: size(100, 24, 'fs_12', 14),
  tips_btn: size(75, 32, 'fs_14'),
  action_btn: size(69, 28, 'fs_14'),
  list_btn: size(undefined, 26, 'fs_12'),
  filter_bottom_button: size(146, 32, 'fs_13', 16),
  code: size(80, 44, 'fs_12', 8),
  card_option: size(76, 32, 'fs_13', 16),
  modal_btn: size(166, 44, 'fs_16', 22),
  option_d_btn: size(80, 32, 'fs_12', 22),
} satisfies Record<string, SizePreset>;

interface ThemePreset {
  background?: string;
  text?: string;
  border?: string;
}

const themes = {
  primary: { background: color.red, text: color.white, border: 'rgba(237,0,0,0.32)' },
  secondary: { background: color.white, text: color.red, border: 'rgba(217,37,0,0.5)' },
  tertiary: { background: color.white, text: color.text_primary, border: color.line_secondary },
  quaternary: {},
  link: { text: color.red },
  code: { background: color.white, text: color.red },
  disabled: { background: '#cccccc', text: color.white },
} satisfies Record<string, ThemePreset>;

export const ButtonStyle = { size: sizes, theme: themes };
export type ButtonSize = keyof typeof sizes;
export type ButtonTheme = keyof typeof themes;
