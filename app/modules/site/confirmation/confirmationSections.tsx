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
import { type ShownConfirmation, CONFIRMATION_DIRECTIONS } from './confirmationDirections';

/** The fees charged for a device at its handover. If there are any, a web page shows the details. */
const feeRow = (confirmation: ShownConfirmation, { serviceFee }: SiteDevice): InfoCardItem => ({
  name: '附加费用：',
  value: feeText(serviceFee ?? {}),
  onPress: serviceFee?.serviceId
    ? () => $push('CustomWebView', { uri: pagePath`/fee/detail/${confirmation.id}/${serviceFee.serviceId}` })
    : undefined,
});

/** The number of facts above the list of devices. The others are below it. */
const FACTS_ABOVE_LIST = 7;

export function confirmationSections(direction: Direction, confirmation: ShownConfirmation): RecordSection[] {
  const { word } = DIRECTIONS[direction];
  const isOnline = confirmation.type === 'ELECTRONIC_FORM';
  const isAuto = confirmation.status === 'AUTO';
  const files: InfoCardItem = {
    name: '附件',
    value: confirmation.confirmFiles,
    type: 'pdf',
    visible: isOnline,
  };
  const facts: InfoCardItem[] = [
    { name: '承租方', value: confirmation.partyBName },
    { name: '工程项目名称', value: confirmation.projectName },
    { name: '详细地址', value: confirmation.projectAddr?.address },
    { name: `${word}确认单编码`, value: confirmation.confirmationCode, visible: direction === 'enter' },
    { name: '合作模式', value: getCooperationModeName(confirmation.cooperationMode) },
    { name: '创建时间', value: confirmation.createTime },
    { name: '客户确认时间', value: confirmation.customerConfirmTime, visible: isOnline },
    {
      name: '客户确认人',
      value: isAuto
        ? '系统自动确认'
        : [confirmation.customerConfirmName, confirmation.customerConfirmPhone].filter(Boolean).join(' '),
    },
    { name: '确认人身份证号', value: confirmation.customerConfirmNumber, visible: !isAuto },
    { ...files, visible: isOnline && direction === 'enter' },
    ...lesseeRows(confirmation),
    {
      name: '关联商机',
      value: confirmation.businessCode,
      onPress: () => $navigate('BusinessDetail', { id: confirmation.businessId }),
    },
    { name: `${word}申请单`, value: confirmation.applyCode, onPress: confirmation.openApply },
    { name: '客户大区', value: confirmation.regionName },
    { name: '客户BD', value: confirmation.salesBdName },
    { name: '交付BD', value: confirmation.deliverBdName },
  ];
  const shown = facts.filter(({ visible = true }) => visible);
  return [
    {
      rows: [
        { name: '类型', value: confirmation.typeDesc },
        { name: '状态', value: confirmation.statusDesc },
        { name: '驳回原因', value: confirmation.rejectedReason, visible: confirmation.status === 'REJECTED' },
        files,
        { name: '纸质确认单', value: confirmation.confirmFiles, type: 'imgList', visible: !isOnline },
      ],
      note: <TransferredFrom {...confirmation} />,
    },
    { rows: shown.slice(0, FACTS_ABOVE_LIST) },
    {
      title: `${word}设备清单`,
      rows: [],
      note: (
        <DevicesHandedOver
          devices={confirmation.devices}
          rows={device => CONFIRMATION_DIRECTIONS[direction].rows(device, feeRow(confirmation, device))}
        />
      ),
      visible: confirmation.devices.length > 0,
    },
    { rows: shown.slice(FACTS_ABOVE_LIST) },
  ];
}
