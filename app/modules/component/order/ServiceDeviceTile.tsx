import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { type Tag, TagRow } from '@/kit/display/TagRow';
import { TipBar } from '@/kit/display/TipBar';
import { InfoCardContent } from '@/kit/InfoCard/InfoCardContent';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { TileButtons } from './TileButtons';
import { ServiceDeviceHead, type ServiceDeviceHeadProps } from './ServiceDeviceHead';

interface ServiceDeviceTileProps extends ServiceDeviceHeadProps {
  /** What it is leased as. */
  tags?: readonly Tag[] | null;
  rows: readonly InfoCardItem[];
  /** What to know about it, at its foot. */
  note?: string | false;
  /** Shows the device by itself. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** What can be done with it. */
  buttons?: readonly { name: string; onPress: () => void }[];
  /** Under the buttons. */
  children?: ReactNode;
}

/** One leased device among others: which one it is, where it stands, and what is known of it. */
export function ServiceDeviceTile({
  tags,
  rows,
  note,
  onPress,
  style,
  buttons = [],
  children,
  ...head
}: ServiceDeviceTileProps) {
  const Panel = onPress ? TouchableOpacity : View;
  return (
    <Panel
      accessibilityRole={onPress && 'link'}
      activeOpacity={0.7}
      style={[styles.tile, style]}
      onPress={onPress}
    >
      <ServiceDeviceHead {...head} />
      <TagRow color="brown" tags={tags ?? []} />
      <InfoCardContent
        horizontalLayout
        selectable={!onPress}
        defaultContent="-"
        data={rows}
        textLabelStyle={styles.label}
        textValueStyle={styles.value}
        style={styles.rows}
      />
      <TileButtons buttons={buttons} />
      {children}
      {!!note && (
        <TipBar
          iconName="order_info_tip"
          text={<VyText style={styles.noteText}>{note}</VyText>}
          style={styles.note}
        />
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  tile: { padding: px2dp(8), borderRadius: px2dp(5), backgroundColor: '#F8F9FA' },
  rows: {
    marginTop: px2dp(8),
    paddingTop: px2dp(8),
    gap: px2dp(4),
    borderTopWidth: 1,
    borderTopColor: '#F1F1F1',
  },
  label: { fontSize: FontSize.fs_12 },
  value: { fontSize: FontSize.fs_13 },
  note: { marginTop: px2dp(8), paddingVertical: px2dp(6), borderRadius: px2dp(4) },
  noteText: { color: color.text_tip_blue, fontSize: FontSize.fs_12 },
});
