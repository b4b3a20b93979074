import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { RegionTagPanel } from '@/form/regions/RegionTagPanel';
import { addressText } from '@/kit/display/addressText';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { formatCity } from '@/services/formats';
import { Authority } from '@/stores/Authority';
import { px2dp } from '@/VyComponent/base/metrics';
import type { Warehouse } from './Warehouse';

declare module '@/services/screens' {
  interface Screens {
    WarehouseDetails: { id: string };
  }
}

const actions: Action<Warehouse>[] = [
  {
    name: '编辑',
    code: Authority.merchant.editWarehouse,
    bar: 'main',
    run: ({ id, tenantId }) => $replace('NewWarehouse', { id, tenantId }),
  },
  {
    name: '删除',
    code: Authority.merchant.delWarehouse,
    bar: 'second',
    run: async ({ id }) => {
      if (!(await ask({ title: '确定删除吗' }))) return;
      await runTask(async () => {
        await api.warehouse.delete({ id });
        recordGone(id);
        $goBack();
      });
    },
  },
];

/** A merchant's warehouse, with the regions that its machines are rented out to. */
export const WarehouseDetails = () => (
  <DetailScreen
    title="仓库详情"
    load={id => api.warehouse.warehouseDetails({ id })}
    actions={actions}
    header={warehouse => (
      <InfoCard
        header={{
          image: 'warehouse',
          title: warehouse.name,
          titleNumberOfLines: 2,
          subTitle: formatCity(warehouse),
        }}
      />
    )}
  >
    {({ address, images, storageScope, ...warehouse }) => (
      <RecordSections
        sections={[
          {
            rows: [
              { name: '所属商户', value: warehouse.tenantName },
              { name: '仓库联系人', value: warehouse.contacts },
              { name: '联系人电话', value: warehouse.phone, type: 'phone' },
              { ...address, name: '仓库地址', value: addressText(address), type: 'location' },
              { name: '仓库备注', value: warehouse.remark },
            ],
          },
          {
            rows: [],
            customCard: (
              <>
                <SectionTitle title="租赁覆盖区域" />
                <View style={styles.regions}>
                  <RegionTagPanel dataSource={storageScope?.regions} />
                </View>
              </>
            ),
          },
          { rows: [{ name: '仓库图片', value: images, type: 'imgList' }], visible: !!images?.length },
        ]}
      />
    )}
  </DetailScreen>
);

const styles = StyleSheet.create({
  regions: {
    marginHorizontal: px2dp(8),
    borderRadius: px2dp(8),
    overflow: 'hidden',
    backgroundColor: 'white',
  },
});
