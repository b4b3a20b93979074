import { divisionText } from '@/services/formats';
import { addressText } from '@/kit/display/addressText';
import { invoiceKinds } from '@/modules/component/party/invoiceKinds';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import {
  assetRows,
  decisionMakerRows,
  idCardRows,
  invoiceSection,
  partySignerRows,
} from '@/modules/component/party/partyProfile';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { Merchant } from './Merchant';
import { SPECIAL_ORDERS, specialOrdersChoice } from './specialOrders';
import { isOtherSource } from './tenantSource';

/** Everything recorded about a merchant, for the 详细信息 tab. */
export function merchantProfile(merchant: Merchant): RecordSection[] {
  const enterprise = isEnterprise(merchant.property);
  const personal = !enterprise;
  const { addr, tenantSource } = merchant;
  const isOther = isOtherSource(tenantSource);
  const specialOrders = SPECIAL_ORDERS.find(({ value }) => value === specialOrdersChoice(merchant));

  return [
    {
      title: '基本信息',
      rows: [
        { name: '商户编码', value: merchant.code },
        { name: '所属企业', value: merchant.enterpriseName, visible: enterprise },
        ...partySignerRows('商户', merchant),
        { name: '商户BD', value: merchant.merchantsBdName, visible: personal },
        { name: '商户性质', value: enterprise ? '企业员工' : '个人商户' },
        { name: '商户来源', value: isOther ? '其他' : merchant.tenantSourceDesc },
        { name: '商户来源说明', value: merchant.tenantSourceMsg, visible: isOther },
        { name: '人员规模', value: merchant.personnelSizeDesc, visible: enterprise },
        { name: '商户级别', value: merchant.tenantLevelDesc },
        ...(personal ? assetRows(merchant) : []),
        { ...addr, name: '商户地址', value: addressText(addr), type: 'location' },
        { name: '商户账号', value: merchant.merchantAccount },
        { name: '认证方式', value: merchant.authTypeDesc, visible: enterprise },
        { name: '个人实名', value: merchant.personalRealNameAuthDesc },
        { name: '企业实名', value: merchant.enterpriseRealNameAuthDesc, visible: enterprise },
        ...(personal ? idCardRows(merchant) : []),
      ],
    },
    {
      title: '收款信息',
      rows: enterprise
        ? [
            {
              name: '开户行所在省市',
              value: divisionText({
                provinceName: merchant.bankProvinceName,
                cityName: merchant.bankCityName,
              }),
            },
            { name: '企业银行账号', value: merchant.toPublicBankAccount },
            { name: '开户行支行全称', value: merchant.subbranchBank },
            { name: '开户行总行名称', value: merchant.headOfficeBank },
            { name: '银行联行号', value: merchant.bankNumber },
          ]
        : [
            { name: '银行账号', value: merchant.bankAccount },
            { name: '开户行', value: merchant.bankName },
          ],
    },
    invoiceSection(merchant.tenantInvoiceInfoVO),
    {
      title: '企业信息',
      visible: enterprise,
      rows: [
        { name: '统一社会信用代码', value: merchant.unifiedSocialCreditCode },
        { name: '法定代表人/负责人', value: merchant.legalPerson },
      ],
    },
    {
      title: '业务合作信息',
      rows: [
        { name: '合作状态', value: merchant.cooperationStatusDesc },
        { name: '设备保有量', value: merchant.deviceInventory },
        { name: '在职机手数量', value: merchant.deviceOperatorNum },
        { name: '闲置率', value: merchant.vacancyRates, unit: '%' },
        { name: '供给覆盖范围', value: merchant.supplyCoverageDesc },
        { name: '专岗服务人数', value: merchant.specialServicePersonnel },
        { name: '物流覆盖半径', value: merchant.logisticsCoverageRadius, unit: 'km' },
        { name: '物流能力', value: merchant.logisticsCapabilityDesc },
        { name: '特殊单能力', value: specialOrders?.label },
        { name: '服务覆盖半径', value: merchant.serviceCoverageRadius, unit: 'km' },
        { name: '开票类型', value: invoiceKinds(merchant) },
        { name: '常用收款方式', value: merchant.paymentMethodsDesc },
        ...(enterprise ? decisionMakerRows(merchant) : []),
      ],
    },
  ];
}
