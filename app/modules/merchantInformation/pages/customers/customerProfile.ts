import { divisionText } from '@/services/formats';
import { addressText } from '@/kit/display/addressText';
import { invoiceKinds } from '@/modules/component/party/invoiceKinds';
import { isPersonal } from '@/modules/component/party/partyCodes';
import {
  assetRows,
  decisionMakerRows,
  idCardRows,
  invoiceSection,
  partySignerRows,
} from '@/modules/component/party/partyProfile';
import { reasonedTags } from '@/modules/component/party/reasonedTags';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { Customer } from './Customer';
import { natureText } from './customerRecord';

const listed = (labels?: string[]) => labels?.join('、');
const presenceText = (flag?: boolean | null) => flag != null && (flag ? '有' : '无');

/** Everything recorded about a customer, for the 详情 tab. */
export function customerProfile(customer: Customer): RecordSection[] {
  const personal = isPersonal(customer.nature);
  const enterprise = !personal;
  const { addr } = customer;

  return [
    {
      title: '基本信息',
      rows: [
        { name: '客户编码', value: customer.code },
        ...partySignerRows('客户', customer),
        {
          name: '所属企业',
          value: customer.enterpriseName,
          subTags: reasonedTags(customer.tags),
          visible: enterprise,
        },
        { name: '认证方式', value: customer.authTypeDesc, visible: enterprise },
        { name: '客户BD', value: customer.salesBdName },
        { name: '客户性质', value: natureText(customer) },
        { name: '客户来源', value: customer.customerSourceSubDesc },
        { name: '企业层级/类型', value: customer.enterpriseTypeDesc, visible: enterprise },
        { name: '人员规模', value: customer.personnelSizeDesc, visible: enterprise },
        { name: '客户级别', value: customer.customerLevelDesc },
        ...(personal ? assetRows(customer) : []),
        { ...addr, name: '客户地址', value: addressText(addr), type: 'location' },
        { name: '客户账号', value: customer.signerAccount },
        { name: '个人实名', value: customer.signerAuthDesc },
        { name: '企业实名', value: customer.enterpriseRealNameAuthDesc, visible: enterprise },
        { name: '企业授权书', value: customer.authorizationLetter, type: 'imgList', visible: enterprise },
        ...(personal ? idCardRows(customer) : []),
      ],
    },
    {
      title: '收款信息',
      visible: enterprise,
      rows: [
        { name: '企业对公账号', value: customer.invoiceBankAccount },
        { name: '开户行总行名称', value: customer.invoiceHeadBankName },
        { name: '开户行支行全称', value: customer.invoiceBankName },
        {
          name: '开户行所在省市',
          value: divisionText({
            provinceName: customer.invoiceBankProvinceName,
            cityName: customer.invoiceBankCityName,
          }),
        },
        { name: '联行号/大额行号', value: customer.invoiceBankNum },
      ],
    },
    invoiceSection(customer.customerInvoiceInfoVO),
    {
      title: '企业信息',
      visible: enterprise,
      rows: [
        { name: '统一社会信用代码', value: customer.unifiedSocialCreditCode },
        { name: '法人姓名', value: customer.legalPerson },
      ],
    },
    {
      title: '业务合作信息',
      rows: [
        { name: '合作状态', value: customer.cooperationStatusDesc },
        { name: '开票类型', value: invoiceKinds(customer) },
        { name: '业务领域', value: listed(customer.businessDomainLabels) },
        { name: '施工类型', value: listed(customer.constructionTypeLabels) },
        { name: '常用设备类型', value: listed(customer.deviceTypeLabels) },
        { name: '业务覆盖范围', value: customer.businessCoverageDesc },
        { name: '常用付款方式', value: customer.paymentMethodDesc },
        { name: '是否有机手', value: presenceText(customer.hasMaster) || undefined },
        ...(enterprise ? decisionMakerRows(customer) : []),
      ],
    },
  ];
}
