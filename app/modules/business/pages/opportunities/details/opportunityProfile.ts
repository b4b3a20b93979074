import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import { isAddMachine, type OpportunitySide } from '@/modules/component/opportunity/opportunity';
import { openOrder } from '@/modules/component/order/openOrder';
import type { RecordSection } from '@/kit/screen/RecordSections';

const isLost = ({ status = '', statusCode = status }: BusinessOpportunity) =>
  ['DEFEAT', 'CLIENT_DEFEAT'].includes(statusCode);

const inBrackets = (note?: string) => (note ? `（${note}）` : '');

const signerOf = ({ singerName, singerPhone }: BusinessOpportunity) =>
  singerName && singerPhone ? `${singerName}  ${singerPhone}` : undefined;

const worksOf = ({ constructionContentTypeDescList, projectContent }: BusinessOpportunity) =>
  (constructionContentTypeDescList ?? []).join('、') + inBrackets(projectContent) || undefined;

const reasonOf = ({ defeatCauseTypeName: reason, unionDefeatCause: note }: BusinessOpportunity) =>
  reason ? `${reason} ${inBrackets(note)}` : note;

/** The rows of an opportunity's page: the parties, the project, and the staff who handle it. */
export function opportunityProfile(record: BusinessOpportunity, side: OpportunitySide): RecordSection[] {
  const isSublet = side === 'sublet';
  const isAdded = isAddMachine(record.businessType);
  const hasMode = record.showCooperationMode !== false;
  const { relationBusinessId, customerOrderId, projectAddr } = record;
  return [
    {
      visible: hasMode || isLost(record),
      rows: [
        { name: '合作模式', value: getCooperationModeName(record.cooperationMode), visible: hasMode },
        { name: '战败原因', value: reasonOf(record), visible: isLost(record) },
      ],
    },
    {
      rows: [
        {
          name: '合作平台主体',
          value: record.subjectName,
          visible: record.cooperationMode === 'SUBLET_MODE',
        },
        {
          name: isSublet ? '转租单编码' : '商机编码',
          value: record.subBusinessInfoCode ?? record.businessInfoCode,
        },
        {
          name: '关联商机编码',
          value: record.relationBusinessCode,
          visible: isAdded,
          onPress: () => $push('BusinessDetail', { id: relationBusinessId!, type: side }),
        },
        {
          name: '关联订单编码',
          value: record.customerOrderCode,
          visible: isAdded,
          onPress: () =>
            openOrder(
              { id: customerOrderId, cooperationMode: record.cooperationMode },
              isSublet ? 'tenant' : 'customer',
            ),
        },
        { name: '商户编码', value: record.tenantCode, visible: isSublet },
        { name: '商户名称', value: record.tenantName, visible: isSublet },
        { name: isSublet ? '商户签约人' : '客户签约人', value: signerOf(record) },
        isSublet
          ? { name: '商户联系人', value: record.tenantContacts }
          : { name: '客户联系人', value: record.customerContacts },
        {
          name: '联系电话',
          value: isSublet ? record.tenantPhone : record.customerContactsPhone,
          type: 'phone',
        },
      ],
    },
    {
      rows: [
        { name: '工程名称', value: record.projectName },
        { ...projectAddr, name: '详细地址', value: record.address || projectAddr?.address, type: 'location' },
        { name: '施工内容', value: worksOf(record) },
        { name: '设备交付方式', value: record.deliveryMethodDesc },
        {
          name: '承运方',
          value: record.carrierLogisticsTypeDesc,
          visible: isSublet && !!record.carrierLogisticsTypeDesc,
        },
      ],
    },
    {
      rows: [
        { name: '调度', value: record.belongScheduleUserName },
        { name: `${isSublet ? '招商' : '客户'}BD`, value: record.merchantsBdName ?? record.salesBdName },
        { name: '大区门店', value: record.regionName },
        { name: '商机创建人', value: record.creator },
        { name: '创建时间', value: record.createTime },
        { name: '最后更新时间', value: record.updateTime },
      ],
    },
  ];
}
