import { xor } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { FieldHint } from '@/form/attachments/FieldHint';
import type { CustomWidgetProps } from '@/form/fields';
import { StockSteppers } from '@/modules/component/device/StockSteppers';
import { LoadState } from '@/kit/screen/LoadState';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VySelect } from '@/VyComponent/base/VySelect';
import { VyText } from '@/VyComponent/base/VyText';
import type { WarehouseStockCount } from './DeviceModel';
import { stockIn } from './stock';

/** How many machines of a model are in each of the merchant's warehouses. */
export function StockTable({ value, onChange, form }: CustomWidgetProps<WarehouseStockCount[]>) {
  const { id, tenantId } = useParams<'NewDeviceModel'>();
  const request = useRequest(
    () => api.warehouse.warehouseList({ tenantId, page: 1, size: 999 }),
    // The user may add a warehouse on another screen. Those of colleagues mustn't be ticked unasked.
    { refreshOnWindowFocus: true, refreshOnReturn: false },
  );
  const warehouses = request.data?.records;
  const counts = value ?? [];
  const chosen = counts.map(({ storageId }) => storageId);
  const choose = (ids: readonly string[]) => onChange?.(stockIn(ids, warehouses ?? [], counts));
  const change = (count: WarehouseStockCount) =>
    onChange?.(counts.map(other => (other.storageId === count.storageId ? count : other)));

  // For a new model, all warehouses are ticked at first. The stock of a stored model lacks the warehouses' regions,
  // which are added here.
  const seen = useRef(new Set<string>());
  useEffect(() => {
    const added = warehouses?.map(warehouse => warehouse.id).filter(other => !seen.current.has(other)) ?? [];
    added.forEach(other => seen.current.add(other));
    if (added.length === 0) return;
    if (id) form.expectData()({ counts: stockIn(chosen, warehouses ?? [], counts) });
    else choose([...chosen, ...added]);
  });

  if (!warehouses) return <LoadState request={request} style={styles.wait} />;
  if (warehouses.length === 0) return <NoWarehouse tenantId={tenantId} />;
  return (
    <View style={styles.table}>
      <VySelect
        dataSource={warehouses}
        selectedRowKeys={chosen}
        onSelectionsChange={choose}
        renderItem={({ item }) => (
          <VyText selectable={false} style={styles.name} onPress={() => choose(xor(chosen, [item.id]))}>
            {item.name}
          </VyText>
        )}
        renderSubView={({ item }) => {
          const count = counts.find(({ storageId }) => storageId === item.id);
          const none = { storageId: item.id, totalCount: 0, deviceCount: 0 };
          return <StockSteppers least={1} disabled={!count} count={count ?? none} onChange={change} />;
        }}
      />
      <FieldHint text="请勾选存放该型号设备的仓库，并填写在各个仓库中的总台量、闲置待租台量" />
    </View>
  );
}

function NoWarehouse({ tenantId }: { tenantId?: string }) {
  const mayAdd = userStore.checkAuthority(Authority.merchant.addWarehouse);
  return (
    <VyText style={styles.none}>
      暂无仓库信息
      {mayAdd && (
        <>
          ，请先
          <VyText
            accessibilityRole="link"
            style={styles.link}
            onPress={() => $navigate('NewWarehouse', { tenantId })}
          >
            添加仓库
          </VyText>
        </>
      )}
    </VyText>
  );
}

const styles = StyleSheet.create({
  wait: { minHeight: px2dp(80), backgroundColor: color.white },
  table: { paddingHorizontal: px2dp(12), backgroundColor: color.white },
  name: { paddingVertical: px2dp(14) },
  none: { padding: px2dp(24), textAlign: 'center', color: color.text_tertiary, backgroundColor: color.white },
  link: { color: color.text_tip_blue },
});
