import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { QrCodeScene } from '@/modules/component/device/deviceLabel';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { DevicePicture } from './DevicePicture';
import { bindingResultTitle, nextShelfAction } from './deviceStatus';
import { NO_PERMISSION, hasDeviceRight } from './deviceRights';

declare module '@/services/screens' {
  interface Screens {
    DeviceBindingResult: {
      /** The device that was bound. */
      id: string;
      /** Where its label was scanned. */
      locationModel?: { lat: number; lng: number };
      contractSignerPhone?: string;
      contractSignerName?: string;
    };
  }
}

const { ope_bindsuc_sw, ope_bindsuc_editinfo_ck, ope_bindnextdev_ck } = EventIds.Device;

const AFTER_BINDING = { edit: 3, scan: 2 };

/** Confirms that a device has got its label, and offers the next steps. */
export function DeviceBindingResult() {
  const { id, locationModel, contractSignerName, contractSignerPhone } = useParams<'DeviceBindingResult'>();
  const {
    data: device,
    setData,
    loading,
    refresh,
  } = useRequest(() => api.merchantCenter.device.getDeviceInstanceDetail({ id }));
  const [failed, setFailed] = useState('');
  useFocusEffect(useCallback(() => void Omega.onEvent(ope_bindsuc_sw), []));

  const { word, command, event } = nextShelfAction(device?.status);

  const edit = () => {
    if (!hasDeviceRight('bindEdit')) return $toast(NO_PERMISSION);
    void Omega.onEvent(ope_bindsuc_editinfo_ck);
    $navigate('DeviceInfoEntry', { location: locationModel, id, enterType: AFTER_BINDING.edit });
  };

  /** Reports a failure only if the device still has its former status, as only the response may have been lost. */
  const refreshStatus = async (tried?: string) => {
    const now = await refresh();
    if (!now) setData(undefined);
    setFailed(now && nextShelfAction(now.status).word === tried ? `${tried}失败` : '');
  };

  const toggleShelf = async () => {
    if (!hasDeviceRight('onOffline')) return $toast(NO_PERMISSION);
    void Omega.onEvent(event);
    const change = { deviceInstanceId: id, locationModel, status: command };
    let tried: string | undefined = word;
    await runTask(
      async () => {
        await api.merchantCenter.device.updateInstanceStatus(change);
        if (id) recordChanged(id);
        tried = undefined;
      },
      {
        title: `正在操作${word}...`,
        onFailed: message => $toast(message || '服务器繁忙，请稍后再试'),
      },
    );
    void refreshStatus(tried);
  };

  const scanNext = async () => {
    void Omega.onEvent(ope_bindnextdev_ck);
    // The next device belongs to the same merchant, who has to be known for that.
    const bound = await loadForNextStep(async () => {
      const found = device ?? (await refresh());
      if (!found) throw new Error('商户信息加载失败，请重试');
      return found;
    });
    if (!bound) return;
    $navigate('QrCodeScanner', {
      scene: QrCodeScene.MERCHANT_CENTER_SCAN,
      enterType: AFTER_BINDING.scan,
      merchantId: bound.merchantId,
      merchantName: bound.merchantName,
      contractSignerPhone,
      contractSignerName,
    });
  };

  return (
    <View style={styles.screen}>
      <VyTitleBar title="设备绑定成功" />
      <VyScroll contentContainerStyle={styles.content}>
        <DevicePicture
          name={device?.deviceBaseDetailVO?.name}
          url={device?.deviceBaseDetailVO?.images?.[0]?.url}
        >
          <VyText style={styles.label}>二维码ID：{device?.qrcodeNo || '-'}</VyText>
        </DevicePicture>
        <View style={styles.status}>
          <VyImageView
            name={failed ? 'defeat_icon' : 'icon_order_status_success'}
            style={[styles.icon, !!failed && styles.failure]}
          />
          <VyText style={styles.headline}>{failed || bindingResultTitle(device?.status)}</VyText>
          {!!failed && <VyText style={styles.label}>当前设备状态为{device?.statusDesc}</VyText>}
        </View>
        <View style={styles.buttons}>
          <VyButton title="编辑设备信息" theme="tertiary" onPress={edit} />
          <VyButton title={`操作设备${word}`} theme="tertiary" disabled={loading} onPress={toggleShelf} />
          <VyButton title="绑定下一个设备" onPress={scanNext} />
        </View>
      </VyScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  content: { padding: px2dp(8) },
  label: { color: color.text_tertiary },
  status: { alignItems: 'center', gap: px2dp(8), paddingVertical: px2dp(32) },
  icon: { width: px2dp(56), height: px2dp(56) },
  failure: { tintColor: color.red },
  headline: { fontSize: FontSize.fs_18, fontWeight: '600' },
  buttons: { alignItems: 'center', gap: px2dp(12) },
});
