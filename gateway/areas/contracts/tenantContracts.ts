import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { requirePermission, requireFields } from '../../refuse';
import { dictText } from '../referenceData/dictionaries';
import { merchantRecord } from '../merchants/merchantRecord';
import { worksIn } from '../people/salesRegions';
import {
  cancelContract,
  contractCodeOf,
  changeSubject,
  sign,
  signedFiles,
  onlineSigningAction,
  uploadSigned,
  createContract,
} from './workflow';
import { subjectOf } from './subjects';
import type { TenantContract } from './TenantContract';

const codes = Authority.merchantContract;

const contractingMerchant = (call: Call, id: string) => merchantRecord(call, call.model.merchants.get(id));

const contractRow = (call: Call) => (contract: TenantContract) => {
  const merchant = contractingMerchant(call, contract.merchantId);
  const kind = dictText('CONTRACT_KIND', contract.kind);
  return {
    ...contract,
    contractKind: contract.kind,
    contractKindDesc: kind,
    contractKindLabel: kind,
    statusDesc: dictText('CUSTOMER_CONTRACT_STATUS', contract.status),
    property: merchant.property,
    tenantName: merchant.name,
    tenantSigntory: merchant.contractSignerName,
    enterpriseName: merchant.enterpriseName,
    cityName: merchant.cityName,
    districtName: merchant.districtName,
    merchantsBdId: merchant.merchantsBdId,
    merchantsBdName: merchant.merchantsBdName,
  };
};

function contractDetails(call: Call, { merchantId, ...contract }: TenantContract) {
  const merchant = contractingMerchant(call, merchantId);
  const isEnterprise = merchant.property === 'ENTERPRISE';
  return {
    ...contractRow(call)({ ...contract, merchantId }),
    contractCode: contractCodeOf('TENANT', contract.id),
    partyAId: merchantId,
    partyAName: merchant.name,
    partyAUnifiedSocialCreditCode: merchant.unifiedSocialCreditCode,
    partyALegalPerson: merchant.legalPerson,
    partyAAddress: merchant.addr.address,
    partyAPhone: merchant.contractSignerPhone,
    signType: isEnterprise ? 'ENTERPRISE' : 'PERSON',
    authType: merchant.authType,
    contractSignerName: merchant.contractSignerName,
    contractSignerIdNumber: merchant.contractSignerIdNumber,
    contractSignerPhone: merchant.contractSignerPhone,
    partyBId: contract.subjectId,
    partyBName: subjectOf(contract.subjectId).name,
    partyBContacts: merchant.merchantsBdName,
    partyBPhone: merchant.merchantsBdPhone,
    regionName: merchant.regionName,
    partyABankAccount: isEnterprise ? merchant.toPublicBankAccount : merchant.bankAccount,
    partyABankName: isEnterprise ? merchant.subbranchBank : merchant.bankName,
    partyAParentAccountName: merchant.headOfficeBank,
    partyABankNumber: merchant.bankNumber,
    partyABankProvinceCode: merchant.bankProvinceCode,
    partyABankProvinceName: merchant.bankProvinceName,
    partyABankCityCode: merchant.bankCityCode,
    partyABankCityName: merchant.bankCityName,
    contractAttachmentList: contract.attachments ?? [],
  };
}

/** Framework contracts with merchants. */
export const tenantContracts = area({
  title: '商户合同',
  handlers: {
    'contract.tenantContractList': (call, query) => {
      requirePermission(call.user, codes.viewContract);
      const { merchantsBdId, status, contractKind, regionId, conditionName } = query;
      const rows = call.model.tenantContracts.all
        .map(contractRow(call))
        .filter(row => !regionId || worksIn(regionId, row.merchantsBdId));
      const found = where(rows, { merchantsBdId, status, contractKind });
      return paginate(search(found, conditionName, ['tenantName', 'tenantSigntory']), query);
    },
    'contract.tenantContract': (call, { tenantId, ...query }) => {
      requirePermission(call.user, Authority.menu.contract);
      requireFields({ tenantId }, { tenantId: '商户' });
      return paginate(
        where(call.model.tenantContracts.all, { merchantId: tenantId }).map(contractRow(call)),
        query,
      );
    },
    'contract.tenantContractDetail': (call, { id }) => {
      requirePermission(call.user, Authority.menu.contract);
      return contractDetails(call, call.model.tenantContracts.get(id));
    },

    'contract.tenantContractAdd': (call, { partyAId: merchantId, partyBId: subjectId }) => {
      requirePermission(call.user, codes.addContract);
      return createContract(
        call.model,
        'TENANT',
        { merchantId },
        subjectId,
        contractingMerchant(call, merchantId),
      );
    },
    'contract.tenantContractUpdate': (call, { id, partyBId: subjectId }) => {
      requirePermission(call.user, codes.changeContract);
      const { merchantId } = call.model.tenantContracts.get(id);
      changeSubject(call.model, 'TENANT', id, subjectId, contractingMerchant(call, merchantId));
    },
    'contract.delTenant': ({ model, user }, { id }) => {
      requirePermission(user, codes.cancelContract);
      cancelContract(model, 'TENANT', id);
    },
    /** Without files, the contract was signed online. */
    'contract.tenantContractSign': ({ model, user }, form) => {
      requirePermission(user, codes.uploadContract, codes.signContract);
      if (signedFiles(form).length) uploadSigned(model, 'TENANT', form);
      else sign(model, 'TENANT', form.id, form.signDate);
    },
  },
  outside: [onlineSigningAction('TENANT')],
});
