import { px2dp } from './metrics';

export const color = {
  white: '#ffffff',
  transparent: 'transparent',
  black: '#000000',
  primary: '#d92500',
  red: '#d92500',
  link_color: '#d92500',
  modalColor: 'rgba(0,0,0,0.6)',
  title_bg_color: 'white',

  input_bg_color: '#ffffff',
  input_text_color: '#333333',
  input_placeholder_color: '#A1A9B5',
  input_disable_color: '#CCCCCC',

  text_primary: '#333333',
  text_secondary: '#666666',
  text_tertiary: '#999999',
  text_quaternary: '#cccccc',
  text_tip_blue: '#0065ff',

  line_primary: '#cdcdcd',
  line_secondary: '#e8e8e8',
  line_tertiary: '#f1f3f5',

  bg_primary: '#f8f9fa',
  bg_secondary: '#f1f3f5',
  bg_blue: '#3399FF',
  bg_green: '#13CC9E',
  bg_orange: '#D89D0A',
  bg_blue_avatar: '#6699FF',
  bg_Tip_blue: '#E7F0FF',
  pdf_blue: '#3377FF',

  message_success: '#00be4f',
  message_normal: '#3071f2',
  message_warn_p: '#f26500',
  message_warn_s: '#f2a200',
  message_error: '#f22900',

  SheetItem: '#25C2B7',
  maskLayers: '#999999',
  subsidiary_text: '#8c8c8c',
  subsidiary_white: '#f9f9f9',
  subsidiary_black: '#1F1F1F',
  indexColor: '#6f7a94',
  facilityItemColor: '#979797',
  funcBgColor: '#fdfdfd',
  inactiveTintColor: '#616161',
  activeTintColor: '#22C3B5',

  // Tags: _p is the text, _s the background, _b the border of an outlined tag.
  label_green_p: '#00d99a',
  label_green_s: '#e6faf3',
  label_blue_p: '#30A2F2',
  label_blue_s: '#e1f0fa',
  label_brown_p: '#F28130',
  label_brown_s: '#FAEEE6',
  label_orange_p: '#f2b230',
  label_orange_s: '#faf3e6',
  label_yellow_p: '#f2e661',
  label_yellow_s: '#faf8e6',
  label_pink_p: '#D900B4',
  label_pink_s: '#FAE6F2',
  label_purple_p: '#7961f2',
  label_purple_s: '#E5E1FA',
  label_purple_b: '#a291f2',
  label_gray_p: '#6f7a94',
  label_gray_s: '#DFE2EB',
  label_red_p: '#F25130',
  label_red_s: '#FAE9E6',
  label_brownbackground_p: '#fff',
  label_brownbackground_s: '#F07360',
  label_warn_p: '#FAEEE6',
  label_warn_s: '#F28130',
  label_tag_red_p: '#FF7059',
  label_tag_red_s: 'transparent',
  label_tag_red_b: '#FF7059',
  label_sapphire_p: '#0065FF',
  label_sapphire_s: '#E8EFFF',
  label_blush_p: '#FFFFFF',
  label_blush_s: '#F07360',
  label_blush_o_p: '#F25130',
  label_blush_o_s: '#FAE9E6',
  label_default_p: '#666666',
  label_default_s: '#F2F3F7',
} as const;

export const Colors = color;

export const FontSize = {
  // As large as fs_11: anything smaller can't be read outdoors.
  fs_10: px2dp(11),
  fs_11: px2dp(11),
  fs_12: px2dp(12),
  fs_13: px2dp(13),
  fs_14: px2dp(14),
  fs_15: px2dp(15),
  fs_16: px2dp(16),
  fs_18: px2dp(18),
  fs_20: px2dp(20),
  fs_24: px2dp(24),
  fs_28: px2dp(28),
  s: px2dp(27),
  m: px2dp(34),
};

export const AppTheme = { color, font_size: FontSize };

export type ThemeColor = keyof typeof color;
export type ThemeFontSize = keyof typeof FontSize;
