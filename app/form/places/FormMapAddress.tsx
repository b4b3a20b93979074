import { pick } from 'es-toolkit';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Position } from '@/platform/phoneLocation';
import { getAmapGeolocation } from '@/services/places/location';
import { type MapAddress, transferAddressResultFromRegeo } from '@/services/places/MapAddress';
import { getRegeo } from '@/services/places/mapServices';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyInput } from '@/VyComponent/base/VyInput';
import { VyMap } from '@/VyComponent/base/VyMap/VyMap';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { WidgetProps } from '../fields';

/** If the map doesn't know the administrative region, there are only names and coordinates. */
type AddressValue = Partial<MapAddress>;

interface FormMapAddressProps extends WidgetProps<AddressValue>, Omit<FieldRowProps, 'right' | 'children'> {
  placeholder?: string;
  /** False: an empty field stays empty until the user picks a place. */
  defaultTarget?: boolean;
}

const WITHOUT_CODES = [
  'provinceName',
  'cityName',
  'districtName',
  'latitude',
  'longitude',
  'lat',
  'lng',
] as const;

async function addressOf(position: Position): Promise<AddressValue> {
  const regeo = await getRegeo(position).catch(() => getRegeo(position));
  const address = transferAddressResultFromRegeo(position, regeo);
  return regeo.adcode ? address : pick(address, [...WITHOUT_CODES]);
}

/** A stored record may have only a region, which isn't enough to find the place. */
const hasPlace = (address: AddressValue) =>
  Object.values(pick(address, ['lat', 'latitude', 'address', 'addressTitle'])).some(Boolean);

const NONE: AddressValue = {};
const CITY = { target: { latitude: 39.91095, longitude: 116.37296 }, zoom: 12 };

/** An address for a new record: the user's location, or a place picked on the map. Its text can be edited. */
export function FormMapAddress({
  value,
  placeholder = '请输入详细地址',
  defaultTarget = true,
  onChange,
  ...row
}: FormMapAddressProps) {
  const address = value ?? NONE;
  const isEmpty = !hasPlace(address);
  const [isLocating, setIsLocating] = useState(defaultTarget);
  const current = useRef({ isEmpty, onChange });
  current.current = { isEmpty, onChange };

  const locate = useCallback(async () => {
    setIsLocating(true);
    const position = await getAmapGeolocation().catch(error => void $warn('[FormMapAddress]', error));
    const found =
      position && (await addressOf(position).catch(error => void $warn('[FormMapAddress]', error)));
    setIsLocating(false);
    // The field may have been filled in by now.
    if (found && current.current.isEmpty) current.current.onChange?.(found);
  }, []);

  useEffect(() => {
    if (defaultTarget && current.current.isEmpty) void locate();
  }, [defaultTarget, locate]);

  const pickOnMap = () =>
    $navigate('AddressPickerPage', {
      defaultAddress: address,
      onSelectChange: (picked: AddressValue) => onChange?.(picked),
    });

  const text = isEmpty && (
    <VyText style={isLocating ? styles.locating : styles.failed}>
      {isLocating ? '获取定位中...' : '获取定位失败，请点击地图手动选择'}
    </VyText>
  );
  return (
    <FieldRow
      {...row}
      right={
        text || (
          <VyInput
            value={address.addressTitle ?? address.address ?? ''}
            placeholder={placeholder}
            clearButtonMode
            style={styles.input}
            onChangeText={addressTitle => onChange?.({ ...address, addressTitle })}
          />
        )
      }
    >
      {!isEmpty && (
        <View style={styles.tip}>
          <VyImageView name="tip_icon" style={styles.tipIcon} />
          <VyText style={styles.tipText}>可编辑填写更详细、正确的地址信息</VyText>
        </View>
      )}
      <VyTouch style={styles.map} accessibilityLabel="在地图上选择" onPress={pickOnMap}>
        <View style={styles.preview}>
          <VyMap
            region={{
              latitude: address.latitude || address.lat,
              longitude: address.longitude || address.lng,
            }}
            initialCameraPosition={CITY}
            styles={styles.view}
          />
        </View>
        <View style={styles.warning}>
          <VyImageView name="icon_tip" style={styles.warningIcon} />
          <VyText style={styles.warningText}>位置有误会影响导航，请仔细确认</VyText>
        </View>
      </VyTouch>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, width: 'auto' },
  locating: { flex: 1, color: '#999999' },
  failed: { flex: 1, color: '#F25130' },
  tip: {
    height: px2dp(36),
    paddingLeft: px2dp(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(5),
    backgroundColor: '#E8EFFF',
  },
  tipIcon: { width: px2dp(14), height: px2dp(14) },
  tipText: { fontSize: FontSize.fs_13, color: '#0065FF' },
  map: { paddingHorizontal: px2dp(16), paddingTop: px2dp(12) },
  preview: { borderRadius: px2dp(4), overflow: 'hidden', pointerEvents: 'none' },
  view: { height: px2dp(120) },
  warning: {
    height: px2dp(38),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: px2dp(4),
  },
  warningIcon: { width: px2dp(13), height: px2dp(13), tintColor: color.text_tertiary },
  warningText: { fontSize: FontSize.fs_12, color: color.text_tertiary },
});
