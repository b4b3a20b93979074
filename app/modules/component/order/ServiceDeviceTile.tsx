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
  /** The terms of its lease, in short. */
  tags?: readonly Tag[] | null;
  rows: readonly InfoCardItem[];
  /** A hint at the bottom of the tile. */
  note?: string | false;
  /** Opens the device's own page. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The actions that the device offers. */
  buttons?: readonly { name: string; onPress: () => void }[];
  /** Shown under the buttons. */
  children?: ReactNode;
}

/** One of several leased devices: its number, status and data. */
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
