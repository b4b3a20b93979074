import { EmptyView } from '@/kit/display/EmptyView';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { DeviceModel } from './DeviceModel';
import { tierName } from './freightTiers';
import { leasePrices } from './leasePrices';

const nothing = <EmptyView tip="暂无数据" />;

/** Everything recorded about a device model, for the 详细信息 tab. */
export const modelProfile = (device: DeviceModel): RecordSection[] => [
  {
    title: '基本信息',
    rows: [
      { name: '归属商户', value: device.tenantName },
      { name: '最后更新时间', value: device.updateTime },
      { name: '报价说明', value: device.quoteText },
      { name: '租赁模式', value: device.leaseModeDesc },
      { name: '物流运输', value: device.provideFreight ? '提供' : '不提供' },
      {
        name: '运费单价',
        value: device.freightPrice ? `${device.freightPrice}元/公里` : undefined,
        visible: !!device.provideFreight,
      },
      { name: '运费政策备注', value: device.reductionMsg, visible: !!device.provideFreight },
    ],
  },
  {
    title: '设备台量',
    note: !device.counts?.length && nothing,
    rows: device.counts.map(({ storageName, totalCount, deviceCount }) => ({
      name: storageName,
      value: `共 ${totalCount || 0} 台，其中 ${deviceCount || 0} 台闲置待租`,
    })),
  },
  { title: '租赁报价', rows: [], note: nothing, visible: !device.prices.length },
  ...leasePrices(device.prices),
  {
    title: '运费减免政策',
    visible: !!device.reductions?.length,
    rows: device.reductions.map(({ dayNum, reduction }, index) => ({
      name: tierName(index + 1),
      value: `租赁满 ${dayNum || 0} 天，运费减免 ${reduction || 0}%`,
    })),
  },
];
