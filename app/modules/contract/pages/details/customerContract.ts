import { api } from '@/api/api';
import type { StoredPictures } from '@/form/attachments/FileAttachment';
import { divisionText } from '@/services/formats';
import { cooperationTag, signStatusTag } from '@/modules/component/contract/contract';
import { isPersonal } from '@/modules/component/party/partyCodes';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { Authority } from '@/stores/Authority';
import { documentSection } from './documentSection';
import type { ContractRecord, ContractView } from './ContractView';

declare module '@/api/Calls' {
  interface Calls {
    'contract.customerContractDetailsNew': (query: { id: string }) => CustomerContractDetail;
    'contract.customerContractCancelContract': (query: { id: string }) => void;
  }
}

/** A contract with a customer: the customer, party B, rents machines from one of our companies, party A. */
interface CustomerContractDetail extends ContractRecord {
  code?: string;
  statusDesc?: string;
  typeDesc?: string;
  /** ENTERPRISE or PERSONAL */
  nature?: string;
  customerId?: string;
  customerName?: string;
  partyAId?: string;
  partyAName?: string;
  salesBdName?: string;
  salesBdPhone?: string;
  regionName?: string;
  partyBEnterpriseName?: string;
  partyBUnifiedSocialCreditCode?: string;
  partyBLegalPerson?: string;
  partyBSignerName?: string;
  partyBSignerIdNumber?: string;
  partyBSignerPhone?: string;
  partyBAddress?: string;
  partyBInvoiceBankAccount?: string;
  partyBInvoiceHeadBankName?: string;
  partyBInvoiceBankName?: string;
  partyBInvoiceBankNum?: string;
  partyBInvoiceBankProvinceName?: string;
  partyBInvoiceBankProvinceCode?: string | number;
  partyBInvoiceBankCityName?: string;
  partyBInvoiceBankCityCode?: string | number;
  authType?: string;
  authorizationLetter?: StoredPictures;
  partyBCity?: string;
}

function parties(contract: CustomerContractDetail): RecordSection[] {
  const enterprise = !isPersonal(contract.nature);
  return [
    {
      title: '出租方信息',
      rows: [
        { name: '签约主体', value: contract.partyAName },
        { name: '客户BD', value: contract.salesBdName },
        { name: 'BD电话', value: contract.salesBdPhone, type: 'phone' },
        { name: '大区门店', value: contract.regionName },
      ],
    },
    {
      title: '承租方信息',
      rows: [
        { name: '所属企业', value: contract.partyBEnterpriseName, visible: enterprise },
        { name: '统一社会信用代码', value: contract.partyBUnifiedSocialCreditCode, visible: enterprise },
        { name: '法定代表人', value: contract.partyBLegalPerson, visible: enterprise },
        { name: '客户签署人', value: contract.partyBSignerName },
        { name: '身份证号码', value: contract.partyBSignerIdNumber },
        { name: '联系电话', value: contract.partyBSignerPhone, type: 'phone' },
        { name: '通讯地址', value: contract.partyBAddress },
      ],
    },
    documentSection(contract, 'CUSTOMER_CONTRACT'),
  ];
}

const payment = (contract: CustomerContractDetail) =>
  isPersonal(contract.nature)
    ? undefined
    : {
        rows: [
          { name: '企业银行账号', value: contract.partyBInvoiceBankAccount },
          { name: '开户行总行名称', value: contract.partyBInvoiceHeadBankName },
          { name: '开户行支行全称', value: contract.partyBInvoiceBankName },
          { name: '银行联行号/大额行号', value: contract.partyBInvoiceBankNum },
          {
            name: '开户行所在省市',
            // The server fills in one or the other.
            value:
              contract.partyBCity ||
              divisionText({
                provinceName: contract.partyBInvoiceBankProvinceName,
                cityName: contract.partyBInvoiceBankCityName,
              }),
          },
        ],
      };

export const customerContract: ContractView<CustomerContractDetail> = {
  load: api.contract.customerContractDetailsNew,
  title: ({ nature, partyBSignerName, partyBEnterpriseName }) =>
    isPersonal(nature) ? partyBSignerName : partyBEnterpriseName,
  code: ({ code }) => code,
  tags: ({ typeDesc, cooperationMode, status, statusDesc }) => [
    { name: typeDesc, color: 'blush' },
    cooperationTag(cooperationMode),
    signStatusTag(status, statusDesc),
  ],
  parties,
  payment,

  codes: Authority.customerContract,
  cancel: api.contract.customerContractCancelContract,
  change: ({ id, nature }) => $replace('CustomerContractForm', { id, type: 'customerContract', nature }),
  upload: 'CustomerUploadContractImage',
  download: ({ customerName, partyAId }) => ({
    pdfTemplate: 'CUSTOMER_CONTRACT',
    partner: customerName,
    subjectId: partyAId,
  }),
};
