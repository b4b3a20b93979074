import { StyleSheet } from 'react-native';
import { api } from '@/api/api';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { InfoCardContent } from '@/kit/InfoCard/InfoCardContent';
import { ask } from '@/kit/screen/ask';
import { recordChanged, recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { Authority } from '@/stores/Authority';
import { px2dp } from '@/VyComponent/base/metrics';
import type { DeviceItem } from './DeviceItem';

const { editDeviceDetail, delDeviceDetail } = Authority.merchant;

async function remove({ id }: DeviceItem, deviceId: string): Promise<void> {
  if (!(await ask({ title: '确定删除吗' }))) return;
  await runTask(async () => {
    await api.devices.deviceDetailDel({ id });
    recordGone(id);
    // The model's stock has changed as well.
    recordChanged(deviceId);
  });
}

const more = (item: DeviceItem): InfoCardItem[] => [
  { name: '车牌号', value: item.licensePlateNumber },
  { name: '设备自编号', value: item.deviceSelfNumber },
  { name: '出厂日期', value: item.madeTime },
  { name: '工作小时数', value: item.workHours },
  { name: '设备备注', value: item.message },
  { name: '设备图片', value: item.pictures, type: 'imgList', alone: true },
];

/** A single machine, with buttons to edit and delete it. */
export const DeviceItemCard = ({ item, deviceId }: { item: DeviceItem; deviceId: string }) => (
  <InfoCard
    horizontalLayout
    showAvatar={false}
    footerLine
    header={{
      title: item.deviceNo,
      titleNumberOfLines: 3,
      status: { name: item.stateDesc, color: item.state === 'NO_RENT' ? 'green' : 'red' },
    }}
    content={[
      { name: '品牌型号', value: `${item.brand ?? ''}${item.deviceType ?? ''}` },
      { name: '停放仓库', value: item.storageName },
    ]}
    foldedName="更多信息"
    folded={<InfoCardContent horizontalLayout defaultContent="-" data={more(item)} style={styles.more} />}
    footer={[
      {
        title: '删除',
        theme: 'tertiary',
        code: delDeviceDetail,
        onPress: () => remove(item, deviceId),
      },
      {
        title: '编辑',
        theme: 'secondary',
        code: editDeviceDetail,
        onPress: () => $navigate('NewDeviceDetail', { deviceId, dataSource: item, tenantId: item.tenantId }),
      },
    ]}
  />
);

const styles = StyleSheet.create({ more: { paddingHorizontal: px2dp(12) } });
