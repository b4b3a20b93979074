import { sumBy } from 'es-toolkit';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import type { Stock } from '@/modules/component/device/Stock';
import { StockSteppers } from '@/modules/component/device/StockSteppers';
import { EmptyView } from '@/kit/display/EmptyView';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { LoadState } from '@/kit/screen/LoadState';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useRequest } from '@/kit/screen/useRequest';
import { pagePath } from '@/services/webPages/pageAddress';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { color, FontSize } from '@/VyComponent/base/theme';
import { endTyping } from '@/VyComponent/base/typing';
import { VySlideModal } from '@/VyComponent/base/VySlideModal';
import { VyText } from '@/VyComponent/base/VyText';
import { type DeviceInventory, inventoryRequest, mergedCounts, stockOf } from './inventory';

interface DeviceInventoryPopupProps {
  device: DeviceInventory;
  merchantId: string;
  onClose: () => void;
}

/** Edits how many machines of a kind each of the merchant's warehouses has. */
export function DeviceInventoryPopup({ device, merchantId, onClose }: DeviceInventoryPopupProps) {
  const { deviceBaseId, deviceName } = device;
  const modal = useRef<OverlayHandle>(null);
  const load = () => api.merchantCenter.device.deviceInventoryDetail({ deviceBaseId, merchantId });
  const request = useRequest(load);
  const stored = request.data?.deviceInventoryList ?? [];
  const [entered, setEntered] = useState<Stock[]>();
  const counts = entered ?? stored.map(stockOf);

  const save = async () => {
    if (!(await endTyping())) return $toast('输入已更正，请核对后再保存', { skipIfRecent: true });
    if (!sumBy(counts, ({ totalCount }) => Number(totalCount))) {
      return $toast('各仓库的库存数量不可同时为0');
    }
    void runTask(async () => {
      const { deviceInventoryList: present = [] } = await load();
      await api.merchantCenter.device.editDeviceInventory({
        deviceWarehouseInventoryList: inventoryRequest(present, mergedCounts(stored, counts, present)),
        deviceBaseId,
        merchantId,
      });
      $toast('操作成功');
      recordChanged(deviceBaseId);
      void modal.current?.close();
    });
  };

  return (
    <VySlideModal
      ref={modal}
      visible
      title={deviceName}
      cancelText=""
      confirmText=""
      viewHeight={px2dp(500)}
      style={styles.sheet}
      onClose={onClose}
    >
      {!request.data ? (
        <LoadState request={request} />
      ) : stored.length === 0 ? (
        <NoWarehouses merchantId={merchantId} />
      ) : (
        <>
          <ScrollView keyboardShouldPersistTaps="handled">
            <VyText style={styles.tip}>请填写设备在各仓库的库存数量</VyText>
            {stored.map(({ warehouseId, warehouseName }, index) => (
              <View key={warehouseId}>
                <SectionTitle title={warehouseName || '-'} />
                <StockSteppers
                  count={counts[index]!}
                  onChange={count => setEntered(counts.map((other, at) => (at === index ? count : other)))}
                  onLowered={() => $toastTop('闲置待租台量不能超过总台量')}
                />
              </View>
            ))}
          </ScrollView>
          <BottomActionBar title="保存" onPress={save} />
        </>
      )}
    </VySlideModal>
  );
}

function NoWarehouses({ merchantId }: { merchantId: string }) {
  const add = () =>
    $push('MobileWebView', {
      title: '添加仓库',
      uri: pagePath`/store/add?fromDevice=1&merchantId=${merchantId}`,
    });
  return (
    <EmptyView
      tip={
        <>
          您还未添加仓库，请先
          <VyText accessibilityRole="link" style={styles.link} onPress={add}>
            添加一个仓库~
          </VyText>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: px2dp(16), borderTopRightRadius: px2dp(16) },
  tip: { padding: px2dp(12), color: color.text_tertiary, fontSize: FontSize.fs_12 },
  link: { color: color.text_tip_blue },
});
