import { api } from '@/api/api';
import { divisionText } from '@/services/formats';
import { cooperationTag, signStatusTag } from '@/modules/component/contract/contract';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { isPersonal } from '@/modules/component/party/partyCodes';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { Authority } from '@/stores/Authority';
import { documentSection } from './documentSection';
import type { ContractRecord, ContractView } from './ContractView';

declare module '@/api/Calls' {
  interface Calls {
    'contract.tenantContractDetail': (query: { id: string }) => TenantContractDetail;
    'contract.delTenant': (query: { id: string }) => void;
  }
}

/** A contract with a merchant: the merchant, party A, leases machines to one of our companies, party B. */
export interface TenantContractDetail extends ContractRecord {
  contractCode?: string;
  statusLabel?: string;
  statusDesc?: string;
  contractKindLabel?: string;
  /** ENTERPRISE or PERSONAL */
  property?: string;
  tenantName?: string;
  partyAId?: string;
  partyAName?: string;
  partyAUnifiedSocialCreditCode?: string;
  partyALegalPerson?: string;
  partyAAddress?: string;
  partyAPhone?: string;
  contractSignerName?: string;
  contractSignerIdNumber?: string;
  contractSignerPhone?: string;
  partyBId?: string;
  partyBName?: string;
  partyBLegalPerson?: string;
  partyBAddress?: string;
  partyBPhone?: string;
  merchantsBdName?: string;
  regionName?: string;
  partyABankAccount?: string;
  partyABankName?: string;
  partyAParentAccountName?: string;
  partyABankNumber?: string;
  partyABankProvinceName?: string;
  partyABankProvinceCode?: string | number;
  partyABankCityName?: string;
  partyABankCityCode?: string | number;
  partyBContacts?: string;
  /** PERSON if the merchant is also the signer. */
  signType?: string;
  authType?: string;
}

const isIntermediate = ({ cooperationMode }: TenantContractDetail) => isIntermediateMode(cooperationMode);

function parties(contract: TenantContractDetail): RecordSection[] {
  const personal = isPersonal(contract.property);
  const intermediate = isIntermediate(contract);
  return [
    {
      title: intermediate ? '平台信息' : '承租方信息',
      rows: [
        { name: '签约主体', value: contract.partyBName },
        { name: '法人', value: contract.partyBLegalPerson, visible: intermediate },
        { name: '通讯地址', value: contract.partyBAddress, visible: intermediate },
        { name: '商户BD', value: contract.merchantsBdName },
        { name: 'BD电话', value: contract.partyBPhone, type: 'phone' },
        { name: '大区门店', value: contract.regionName },
      ],
    },
    {
      title: '出租方信息',
      rows: [
        { name: '所属企业', value: contract.partyAName, visible: !personal },
        { name: '统一社会信用代码', value: contract.partyAUnifiedSocialCreditCode, visible: !personal },
        { name: '法定代表人', value: contract.partyALegalPerson, visible: !personal },
        { name: '商户签署人', value: contract.contractSignerName },
        { name: '身份证号码', value: contract.contractSignerIdNumber },
        {
          name: '联系电话',
          value: contract.contractSignerPhone || contract.partyAPhone,
          type: 'phone',
        },
        { name: '通讯地址', value: contract.partyAAddress },
      ],
    },
    documentSection(contract, intermediate ? 'TENANT_CONTRACT_INTERMEDIATE' : 'TENANT_CONTRACT'),
  ];
}

const payment = (contract: TenantContractDetail) => ({
  rows: isPersonal(contract.property)
    ? [
        { name: '银行账号', value: contract.partyABankAccount },
        { name: '开户行', value: contract.partyABankName },
      ]
    : [
        { name: '企业银行账号', value: contract.partyABankAccount },
        { name: '开户行总行名称', value: contract.partyAParentAccountName },
        { name: '开户行支行全称', value: contract.partyABankName },
        { name: '银行联行号/大额行号', value: contract.partyABankNumber },
        {
          name: '开户行所在省市',
          value: divisionText({
            provinceName: contract.partyABankProvinceName,
            cityName: contract.partyABankCityName,
          }),
        },
      ],
});

export const merchantContract: ContractView<TenantContractDetail> = {
  load: api.contract.tenantContractDetail,
  title: ({ property, contractSignerName, partyAName }) =>
    isPersonal(property) ? contractSignerName : partyAName,
  code: ({ contractCode }) => contractCode,
  tags: contract => [
    { name: isIntermediate(contract) ? '居间模式' : '转租模式', color: 'blush' },
    { name: contract.contractKindLabel, color: 'blush' },
    cooperationTag(contract.cooperationMode),
    signStatusTag(contract.status, contract.statusLabel || contract.statusDesc),
  ],
  parties,
  payment,

  codes: Authority.merchantContract,
  isReadOnly: isIntermediate,
  cancel: api.contract.delTenant,
  change: ({ id, property }) => $replace('ContractForm', { id, type: 'tenantContract', property }),
  upload: 'UploadContractImage',
  download: ({ tenantName, partyBId }) => ({
    pdfTemplate: 'TENANT_CONTRACT',
    partner: tenantName,
    subjectId: partyBId,
  }),
};
