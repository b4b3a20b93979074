import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { departureRows } from '@/modules/component/order/departureRows';
import { operatorText } from '@/modules/component/order/fulfillment';
import { isTimeout } from '@/modules/component/order/isTimeout';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { inRed } from '@/kit/values/inRed';
import { hyphenatedPlace } from '@/services/formats';
import type { FulfillmentDeviceDetail } from './FulfillmentDeviceDetail';

export function basicSections(device: FulfillmentDeviceDetail): RecordSection[] {
  const { projectName, provinceName, cityName, projectAddr } = device.constructionVO ?? {};
  return [
    {
      rows: [
        { name: '设备名称', value: device.deviceName },
        { name: '设备编号', value: device.serialNumber, visible: !!device.qrCode },
        { name: '设备服务单', value: device.serviceDeviceCode },
        {
          name: '机手',
          value: device.operators?.map(operatorText),
          visible: device.leasingModel === 'WET_LEASE',
        },
      ],
    },
    {
      rows: [
        { name: '工程项目名称', value: projectName },
        { name: '工程所在地', value: hyphenatedPlace(provinceName, cityName) },
        { name: '施工地址', value: projectAddr?.address },
      ],
    },
  ];
}

/** The row for a document of the entry or exit. Pressing it opens the document. */
const siteDocumentRow = (name: string, code: string | undefined, open: () => void): InfoCardItem => ({
  name,
  value: code,
  onPress: code ? open : undefined,
});

export function entrySections({ enterVO, status }: FulfillmentDeviceDetail): RecordSection[] {
  const entry = enterVO ?? {};
  return [
    {
      rows: [
        { name: '发车时间', value: entry.departTime },
        { name: '预计到达时间', value: entry.preTime },
        { name: '实际到达时间', value: entry.arriveTime },
        { name: '进场起租时间', value: entry.leaseBeginTime },
      ],
    },
    {
      visible: status === 'REFUSE_APPROACH',
      rows: [
        { name: '拒绝进场原因', value: entry.refuseEnterRemarks, renderValue: inRed },
        { name: '拒绝进场图片', value: entry.refuseEnterImgUrls, type: 'imgList' },
      ],
    },
    {
      title: '发车信息',
      rows: [
        ...departureRows(entry),
        { name: '随车配件/工具', value: entry.enterDeviceRemarks },
        { name: '发车图片', value: entry.logisticsImgUrls, type: 'imgList' },
      ],
    },
    {
      title: '交付信息',
      rows: [
        { name: '交付方式', value: entry.enterDeliverWayDesc },
        { name: '进场随车配件', value: entry.enterDeviceRemarks },
        { name: '运行时间(h)', value: entry.enterUsageTime },
        { name: '设备交付备注', value: entry.enterDeliverRemarks },
        {
          name: '超时原因',
          value: entry.timeoutReason,
          visible: isTimeout(entry.arriveTime, entry.preEntryTime),
        },
        { name: '进场备注', value: entry.enterRemarks },
        { name: '进场交付图片', value: entry.enterDeliverImgUrls, type: 'imgList' },
      ],
    },
    {
      rows: [
        siteDocumentRow('进场通知单', entry.enterNoticeInfoCode, () =>
          $navigate('EnterNotifyDetail', { enterNoticeId: entry.enterNoticeInfoId! }),
        ),
        siteDocumentRow('进场确认单', entry.enterConfirmInfoCode, () =>
          $navigate('EnterConfirmDetail', { enterConfirmId: entry.enterConfirmInfoId }),
        ),
      ],
    },
  ];
}

export function exitSections({ exitVO }: FulfillmentDeviceDetail): RecordSection[] {
  const exit = exitVO ?? {};
  return [
    {
      rows: [
        { name: '计划退租时间', value: exit.preLeaseEndTime },
        { name: '计划离场时间', value: exit.preLeaveTime },
        { name: '实际退租时间', value: exit.leaseEndTime },
        { name: '运输离场时间', value: exit.leaveTime },
      ],
    },
    {
      rows: [
        { name: '验收方式', value: exit.exitDeliverWayDesc },
        { name: '退场随车配件', value: exit.exitDeliverRemarks },
        { name: '运行时间(h)', value: exit.exitUsageTime },
        { name: '设备验收情况', value: exit.exitDeliverDesc },
        { name: '设备索赔', value: exit.compensateReason, visible: !!exit.compensateReason },
        { name: '退场备注', value: exit.exitRemarks },
        { name: '退场验收图片', value: exit.exitDeviceImgUrls, type: 'imgList' },
      ],
    },
    {
      rows: [
        siteDocumentRow('退场通知单', exit.exitNoticeInfoCode, () =>
          $navigate('ExitNotifyDetail', { exitNoticeId: exit.exitNoticeInfoId! }),
        ),
        siteDocumentRow('退场确认单', exit.exitConfirmInfoCode, () =>
          $navigate('ExitConfirmDetail', { exitConfirmId: exit.exitConfirmInfoId }),
        ),
      ],
    },
  ];
}
