import type { ContractRequest } from '@/modules/contract/pages/form/ContractFormSide';
import type { SignedFiles } from '@/modules/contract/pages/signing/submissions';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { fullAddress } from '../../model/addresses';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { customerOf, customerRecord } from '../customers/customerRecord';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { dictText } from '../referenceData/dictionaries';
import { worksIn } from '../people/salesRegions';
import type { CustomerContract } from './CustomerContract';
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

const codes = Authority.customerContract;

const contractRow = (call: Call) => (contract: CustomerContract) => {
  const customer = customerOf(call, contract.customerId);
  return {
    ...contract,
    type: contract.kind,
    typeDesc: dictText('CONTRACT_KIND', contract.kind),
    statusDesc: dictText('CUSTOMER_CONTRACT_STATUS', contract.status),
    nature: customer.nature,
    customerName: customer.name,
    customerSigntory: customer.contractSignerName,
    enterpriseName: customer.enterpriseName,
    cityName: customer.cityName,
    districtName: customer.districtName,
    salesBdId: customer.salesBdId,
    salesBdName: customer.salesBdName,
  };
};

/** The contract with that id, if the user may see its customer. */
function readableContract(call: Call, id: string): CustomerContract {
  const contract = call.model.customerContracts.get(id);
  readableCustomer(call, contract.customerId);
  return contract;
}

function contractDetails(call: Call, id: string) {
  const contract = readableContract(call, id);
  const customer = customerOf(call, contract.customerId);
  return {
    ...contractRow(call)(contract),
    code: contractCodeOf('CUSTOMER', id),
    partyAId: contract.subjectId,
    partyAName: subjectOf(contract.subjectId).name,
    salesBdPhone: customer.salesBdPhone,
    regionName: customer.regionName,
    authType: customer.authType,
    authTypeDesc: customer.authTypeDesc,
    authorizationLetter: customer.authorizationLetter,
    partyBId: customer.enterpriseId,
    partyBEnterpriseName: customer.enterpriseName,
    partyBUnifiedSocialCreditCode: customer.unifiedSocialCreditCode,
    partyBLegalPerson: customer.legalPerson,
    partyBSignerName: customer.contractSignerName,
    partyBSignerIdNumber: customer.contractSignerIdNumber,
    partyBSignerPhone: customer.contractSignerPhone,
    partyBAddress: fullAddress(customer.addr),
    partyBInvoiceBankAccount: customer.invoiceBankAccount,
    partyBInvoiceHeadBankName: customer.invoiceHeadBankName,
    partyBInvoiceBankName: customer.invoiceBankName,
    partyBInvoiceBankNum: customer.invoiceBankNum,
    partyBInvoiceBankProvinceCode: customer.invoiceBankProvinceCode,
    partyBInvoiceBankProvinceName: customer.invoiceBankProvinceName,
    partyBInvoiceBankCityCode: customer.invoiceBankCityCode,
    partyBInvoiceBankCityName: customer.invoiceBankCityName,
    // The server sends either this field, or the names of the province and the city.
    partyBCity: undefined,
    contractAttachmentList: contract.attachments ?? [],
  };
}

/** Refuses customers with missing details, as these can't be added once the customer has a contract. */
function readyCustomer(call: Call, id: string) {
  const customer = customerRecord(call, readableCustomer(call, id));
  return customer.canCreateContract ? customer : refuse('请完善客户信息');
}

const create = (call: Call, { partyAId: subjectId, partyBId: customerId }: ContractRequest) => {
  requirePermission(call.user, codes.addContract);
  return createContract(call.model, 'CUSTOMER', { customerId }, subjectId, readyCustomer(call, customerId));
};

const update = (call: Call, { id, partyAId: subjectId }: ContractRequest & { id: string }) => {
  requirePermission(call.user, codes.changeContract);
  const { customerId } = readableContract(call, id);
  changeSubject(call.model, 'CUSTOMER', id, subjectId, readyCustomer(call, customerId));
};

const upload = (call: Call, form: SignedFiles) => {
  requirePermission(call.user, codes.uploadContract, codes.signContractUpload);
  requireFields({ files: signedFiles(form) }, { files: '合同文件' });
  readableContract(call, form.id);
  uploadSigned(call.model, 'CUSTOMER', form);
};

/** Framework contracts with customers. */
export const contracts = area({
  title: '客户合同',
  handlers: {
    'contract.customerContractListNew': (call, query) => {
      requirePermission(call.user, codes.viewContract);
      const { salesBdId, status, type, regionId, customerName } = query;
      const rows = ofReadableCustomers(call, call.model.customerContracts.all)
        .map(contractRow(call))
        .filter(row => !regionId || worksIn(regionId, row.salesBdId));
      const found = where(rows, { salesBdId, status, type });
      return paginate(search(found, customerName, ['customerName', 'customerSigntory']), query);
    },
    'contract.customerContractPageByCustomerIdNew': (call, query) => {
      requirePermission(call.user, Authority.menu.contract);
      requireFields(query, { customerId: '客户' });
      const contracts = ofReadableCustomers(call, call.model.customerContracts.all, query.customerId);
      return paginate(contracts.map(contractRow(call)), query);
    },
    'contract.customerContractDetailsNew': (call, { id }) => contractDetails(call, id),

    'contract.createCustomerContract': create,
    'contract.updateCustomerContract': update,
    'contract.customerContractCancelContract': (call, { id }) => {
      requirePermission(call.user, codes.cancelContract);
      readableContract(call, id);
      cancelContract(call.model, 'CUSTOMER', id);
    },
    'contract.customerContractUploadContract': upload,
    'contract.uploadSignFile': upload,
    'contract.customerContractSign': (call, { id }) => {
      requirePermission(call.user, codes.signContract);
      readableContract(call, id);
      sign(call.model, 'CUSTOMER', id);
    },

    // Older endpoints, in which `partyBId` is the customer's id.
    'contract.customerContractDetail': (call, { id }) => {
      const details = contractDetails(call, id);
      return { ...details, partyBId: details.customerId };
    },
    'contract.customerContractAdd': create,
    'contract.customerContractUpdate': update,
  },
  outside: [onlineSigningAction('CUSTOMER')],
});
