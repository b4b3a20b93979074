import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { ColorTag, type ColorTagProps } from '@/kit/display/ColorTag';

export interface ServiceDeviceHeadProps {
  /** Says what kind of number `number` is. */
  caption?: string;
  number?: string;
  /** The machine has a label, which is checked on the site (专供设备). */
  isDedicated: boolean;
  /** Its label was scanned on the site, and matches. */
  isChecked?: boolean;
  status?: Pick<ColorTagProps, 'title' | 'color' | 'hollow'>;
}

/** The number of a machine, and its status. */
export const ServiceDeviceHead = ({
  caption = '设备编号',
  number,
  isDedicated,
  isChecked,
  status,
}: ServiceDeviceHeadProps) => (
  <View>
    <View style={styles.top}>
      <VyText selectable={false} style={styles.caption}>
        {caption}
      </VyText>
      {isDedicated && <ColorTag reverse title="专供设备" color="brown" style={styles.badge} />}
      {isChecked && <ColorTag title="已核对" style={styles.badge} />}
      <ColorTag {...status} style={styles.status} />
    </View>
    <VyText selectable={false} style={styles.number}>
      {number || '-'}
    </VyText>
  </View>
);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center' },
  caption: { color: color.text_tertiary, fontSize: FontSize.fs_12 },
  badge: { marginLeft: px2dp(6), marginBottom: 0, borderRadius: px2dp(9) },
  status: { marginLeft: 'auto', marginRight: 0, marginBottom: 0, borderRadius: px2dp(4) },
  number: { marginTop: px2dp(4), fontSize: FontSize.fs_16, fontWeight: 'bold' },
});
