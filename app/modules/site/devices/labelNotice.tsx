import { StyleSheet } from 'react-native';
import { WarningBar } from '@/kit/display/WarningBar';
import { ask } from '@/kit/screen/ask';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { SiteDevice } from '../records/SiteDevice';
import { needsCheck } from './listedDevice';

const explain = () =>
  ask({ text: '若车身上二维码损坏，请联系客服核对二维码ID与设备编号是否相符', cancel: '' });

/** Says that a device can't leave until its label is scanned. Pressing it explains what to do about damaged labels. */
export const labelNotice = (device: SiteDevice) =>
  device.status === 'WAITING_QUIT' &&
  needsCheck('exit', device) && (
    <VyTouch accessibilityHint="二维码损坏怎么办" style={styles.bar} onPress={() => void explain()}>
      <WarningBar mild style={styles.text}>
        请先扫描车身上的二维码核对
      </WarningBar>
      <VyImageView name="help_circle" style={styles.help} />
    </VyTouch>
  );

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: px2dp(8),
    paddingRight: px2dp(12),
    borderRadius: px2dp(4),
    backgroundColor: color.label_brown_s,
  },
  text: { flex: 1 },
  help: { width: px2dp(16), height: px2dp(16) },
});
