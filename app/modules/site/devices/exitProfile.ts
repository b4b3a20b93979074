import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { lesseeRows } from '@/modules/component/siteRecord/siteRows';
import { claimText } from '../claimText';
import type { ExitDeviceInfo } from '../records/ExitHandover';
import { operatorsRow, workplaceRows } from './entryProfile';

const OFF_RENT = ['WAITING_CONFIRM_EXIT', 'WAITING_EXIT', 'COMPLETE_EXIT'];

/** When the rent of a device started, when it is planned to end, and when it did. */
export const leaseTimeRows = (device: ExitDeviceInfo): InfoCardItem[] => [
  { name: '进场起租时间：', value: device.leaseBeginTime },
  { name: '计划退租时间：', value: device.preLeaseEndTime },
  { name: '计划离场时间：', value: device.preLeaveTime },
  { name: '实际退租时间：', value: device.leaseEndTime, visible: OFF_RENT.includes(device.status) },
  { name: '运输离场时间：', value: device.leaveTime, visible: device.status === 'COMPLETE_EXIT' },
];

const confirmationRow = ({ exitConfirmId, exitConfirmCode }: ExitDeviceInfo): InfoCardItem => ({
  name: '退场确认单编码',
  value: exitConfirmCode,
  visible: !!exitConfirmId,
  onPress: () => $navigate('ExitConfirmDetail', { exitConfirmId }),
});

/** The customer who leases the device. */
const customerSide = (device: ExitDeviceInfo): InfoCardItem[] => [
  ...lesseeRows(device),
  { name: '退场申请单编码', value: device.exitApplyCode },
  confirmationRow(device),
  { name: '客户BD', value: device.salesBdName },
  { name: '客户大区', value: device.customerRegionName },
];

/** The merchant who owns the device. */
const merchantSide = (device: ExitDeviceInfo): InfoCardItem[] => [
  {
    name: '商户',
    value: device.tenantName,
    onPress: () => $navigate('MerchantDetails', { id: device.tenantId }),
  },
  { name: '商户编码', value: device.tenantCode },
  {
    name: '商户租赁订单',
    value: device.tenantOrderCode,
    onPress: device.tenantOrderId
      ? () => $navigate('OrderDetails', { id: device.tenantOrderId!, orderType: 'merchant' })
      : undefined,
  },
  { name: '退场通知单编码', value: device.exitNoticeCode },
  confirmationRow(device),
  { name: '商户BD', value: device.merchantsBdName },
  { name: '商户大区', value: device.tenantRegionName },
];

/** The details of a device that leaves a site. */
export const exitProfile = (device: ExitDeviceInfo, isForMerchant: boolean): RecordSection[] => [
  {
    rows: [
      { name: '设备单编码', value: device.serviceDeviceCode },
      { name: '设备型号', value: device.deviceName },
      { name: '设备编号', value: device.serialNumber, visible: !!device.qrCode },
      operatorsRow(device),
    ],
  },
  {
    rows: [
      { name: '验收方式', value: device.exitDeliverWayDesc },
      { name: '退场随机附件', value: device.exitDeliverRemarks },
      { name: '运行时间(h)', value: device.exitUsageTime },
      {
        name: '设备索赔',
        value: device.isCompensate
          ? claimText(device, { by: 'compensateAmount', none: device.compensateReason || '-' })
          : '-',
      },
      { name: '退场备注', value: device.exitRemarks },
      { name: '退场验收图片', value: device.exitDeliverFiles, type: 'imgList' },
    ],
  },
  {
    rows: [
      { name: '进场随机附件', value: device.enterDeliverRemarks },
      { name: '运行时间(h)', value: device.enterUsageTime },
      { name: '设备交付备注', value: device.enterDeliverDesc },
      { name: '设备验收照片', value: device.deliverFiles, type: 'imgList' },
    ],
  },
  { rows: workplaceRows(device) },
  { rows: isForMerchant ? merchantSide(device) : customerSide(device) },
];
