import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { departureRows } from '@/modules/component/order/departureRows';
import { operatorText } from '@/modules/component/order/fulfillment';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { lesseeRows, projectPlaceRows } from '@/modules/component/siteRecord/siteRows';
import type { EnterDeviceInfo } from '../records/EnterHandover';

const ON_RENT = ['RENTING', 'WAITING_QUIT', 'WAITING_CONFIRM_EXIT', 'WAITING_EXIT'];
const ON_SITE = ['ALREADY_ARRIVE', 'WAITING_CONFIRM_APPROACH', 'REFUSE_APPROACH', ...ON_RENT];

/** When a device left for the site, when it arrived, and when its rent started. */
export const entryTimes = (device: EnterDeviceInfo): InfoCardItem[] => [
  { name: '发车时间：', value: device.logisticsCreateTime },
  { name: '预计到达时间：', value: device.preTime },
  { name: '实际到达时间：', value: device.arriveTime, visible: ON_SITE.includes(device.status) },
  { name: '进场起租时间：', value: device.leaseBeginTime, visible: ON_RENT.includes(device.status) },
];

export const operatorsRow = ({ operators }: EnterDeviceInfo): InfoCardItem => ({
  name: '机手',
  value: operators.map(operatorText),
  visible: operators.length > 0,
});

/** Where the device works. */
export const workplaceRows = (device: EnterDeviceInfo): InfoCardItem[] => [
  ...projectPlaceRows(device),
  { name: '施工地址', value: device.projectAddr?.address },
];

/** The details of a device that enters a site. */
export const entryProfile = (device: EnterDeviceInfo): RecordSection[] => [
  {
    title: '发车信息',
    rows: [
      { name: '设备订单编码', value: device.serviceDeviceCode },
      { name: '设备型号', value: device.deviceName },
      { name: '设备编号', value: device.serialNumber, visible: !!device.qrCode },
      ...departureRows(device),
      operatorsRow(device),
      { name: '随车配件/工具', value: device.enterDeviceRemarks },
      { name: '发车照片', value: device.logisticsFiles, type: 'imgList' },
    ],
  },
  {
    title: '交付信息',
    rows: [
      { name: '交付方式', value: device.enterDeliverWayDesc },
      { name: '进场随机附件', value: device.enterDeliverRemarks },
      { name: '运行时间（h）', value: device.enterUsageTime },
      { name: '设备交付备注', value: device.enterDeliverDesc },
      { name: '超时原因', value: device.timeoutReason, visible: !!device.timeoutReason },
      { name: '进场备注', value: device.enterRemarks },
      { name: '进场交付图片', value: device.deliverFiles, type: 'imgList' },
    ],
  },
  {
    visible: device.status === 'REFUSE_APPROACH',
    rows: [
      { name: '拒绝进场原因', value: device.refuseEnterRemarks },
      { name: '拒绝进场照片', value: device.refuseEnterFiles, type: 'imgList' },
    ],
  },
  { rows: workplaceRows(device) },
  {
    rows: [
      ...lesseeRows(device),
      { name: '进场申请单编码', value: device.enterApplyCode },
      {
        name: '进场确认单编码',
        value: device.enterConfirmCode,
        visible: !!device.enterConfirmCode,
        onPress: () => $navigate('EnterConfirmDetail', { enterConfirmId: device.enterConfirmId! }),
      },
      { name: '客户BD', value: device.salesBdName },
      { name: '客户大区', value: device.customerRegionName },
      { name: '交付BD', value: device.deliverBdName },
    ],
  },
];
