import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';

/** Hairlines between rows. */
export const lineStyle = StyleSheet.create({
  top: { borderTopWidth: px2dp(1), borderTopColor: color.line_tertiary },
  bottom: { borderBottomWidth: px2dp(1), borderBottomColor: color.line_tertiary },
});

export const subtitleStyle = { color: color.text_tertiary, fontSize: FontSize.fs_13 };

/** @public */
export const ListStyle = { title: { fontSize: FontSize.fs_16, fontWeight: '500' } } as const;
