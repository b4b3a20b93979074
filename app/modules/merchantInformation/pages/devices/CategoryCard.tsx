import { StyleSheet, View } from 'react-native';
import type { WidgetProps } from '@/form/fields';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { useParams } from '@/kit/screen/useParams';
import { pagePath } from '@/services/webPages/pageAddress';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import type { InstanceCategorySelection } from './deviceForm';
import { DevicePicture } from './DevicePicture';

/** The device's category, which is chosen on a page of the admin web site. */
export function CategoryCard({ value, disabled, onChange }: WidgetProps<InstanceCategorySelection>) {
  const { merchantId } = useParams<'DeviceInfoEntry'>();
  useDeviceEvent(
    !disabled && 'H5_INSTANCE_CATEGORY_SELECT',
    (chosen: InstanceCategorySelection) => chosen.deviceBaseId && onChange?.(chosen),
  );

  const choose = disabled
    ? undefined
    : () =>
        $push('MobileWebView', {
          uri: pagePath`/device/category-select?merchantId=${merchantId}&type=DEVICE_ENTRY`,
          title: '选择设备品类',
          needGobackCallback: true,
        });
  const isChosen = !!value?.deviceBaseId;
  return (
    <DevicePicture name={value?.deviceName} url={value?.url} onPress={choose}>
      {!isChosen && (
        <VyText selectable={false} style={styles.hint} onPress={choose}>
          点击卡片添加设备品类
        </VyText>
      )}
      <View style={styles.button}>
        <VyButton
          title={isChosen ? '修改设备' : '前往添加'}
          size="medium"
          theme="secondary"
          disabled={disabled}
          onPress={choose}
        />
      </View>
    </DevicePicture>
  );
}

const styles = StyleSheet.create({
  hint: { color: '#999999' },
  button: { flexDirection: 'row', marginTop: px2dp(4) },
});
