import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { feeText } from '@/modules/component/order/fulfillment';
import { TransferredFrom } from '@/modules/component/order/transferred';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { lesseeRows } from '@/modules/component/siteRecord/siteRows';
import { pagePath } from '@/services/webPages/pageAddress';
import { type Direction, DIRECTIONS } from '../direction';
import type { SiteDevice } from '../records/SiteDevice';
import { DevicesHandedOver } from './DevicesHandedOver';
import { type Sheet, SHEET_DIRECTIONS } from './sheetDirections';

/** The fees charged for a device at its handover. If there are any, a web page shows the details. */
const feeRow = (sheet: Sheet, { serviceFee }: SiteDevice): InfoCardItem => ({
  name: '附加费用：',
  value: feeText(serviceFee ?? {}),
  onPress: serviceFee?.serviceId
    ? () => $push('CustomWebView', { uri: pagePath`/fee/detail/${sheet.id}/${serviceFee.serviceId}` })
    : undefined,
});

/** The number of facts above the list of devices. The others are below it. */
const FACTS_ABOVE_LIST = 7;

export function sheetSections(direction: Direction, sheet: Sheet): RecordSection[] {
  const { word } = DIRECTIONS[direction];
  const isOnline = sheet.type === 'ELECTRONIC_FORM';
  const isAuto = sheet.status === 'AUTO';
  const files: InfoCardItem = { name: '附件', value: sheet.confirmFiles, type: 'pdf', visible: isOnline };
  const facts: InfoCardItem[] = [
    { name: '承租方', value: sheet.partyBName },
    { name: '工程项目名称', value: sheet.projectName },
    { name: '详细地址', value: sheet.projectAddr?.address },
    { name: `${word}确认单编码`, value: sheet.sheetCode, visible: direction === 'enter' },
    { name: '合作模式', value: getCooperationModeName(sheet.cooperationMode) },
    { name: '创建时间', value: sheet.createTime },
    { name: '客户确认时间', value: sheet.customerConfirmTime, visible: isOnline },
    {
      name: '客户确认人',
      value: isAuto
        ? '系统自动确认'
        : [sheet.customerConfirmName, sheet.customerConfirmPhone].filter(Boolean).join(' '),
    },
    { name: '确认人身份证号', value: sheet.customerConfirmNumber, visible: !isAuto },
    { ...files, visible: isOnline && direction === 'enter' },
    ...lesseeRows(sheet),
    {
      name: '关联商机',
      value: sheet.businessCode,
      onPress: () => $navigate('BusinessDetail', { id: sheet.businessId }),
    },
    { name: `${word}申请单`, value: sheet.applyCode, onPress: sheet.openApply },
    { name: '客户大区', value: sheet.regionName },
    { name: '客户BD', value: sheet.salesBdName },
    { name: '交付BD', value: sheet.deliverBdName },
  ];
  const shown = facts.filter(({ visible = true }) => visible);
  return [
    {
      rows: [
        { name: '类型', value: sheet.typeDesc },
        { name: '状态', value: sheet.statusDesc },
        { name: '驳回原因', value: sheet.rejectedReason, visible: sheet.status === 'REJECTED' },
        files,
        { name: '纸质确认单', value: sheet.confirmFiles, type: 'imgList', visible: !isOnline },
      ],
      note: <TransferredFrom {...sheet} />,
    },
    { rows: shown.slice(0, FACTS_ABOVE_LIST) },
    {
      title: `${word}设备清单`,
      rows: [],
      note: (
        <DevicesHandedOver
          devices={sheet.devices}
          rows={device => SHEET_DIRECTIONS[direction].rows(device, feeRow(sheet, device))}
        />
      ),
      visible: sheet.devices.length > 0,
    },
    { rows: shown.slice(FACTS_ABOVE_LIST) },
  ];
}
