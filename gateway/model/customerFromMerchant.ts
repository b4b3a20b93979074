import type { Model } from './createModel';
import type { CustomerForm } from './customerForm';

/** What is asked about a merchant who wants to rent as well. */
export interface MerchantAsCustomer {
  tenantId: string;
  salesBdId: string;
  /** Who signs, if it isn't the merchant's own signer. */
  contacts?: string;
  phone?: string;
  enterpriseType?: string;
  constructionDomain?: string;
  businessCoverage?: string;
}

/** The customer form, filled in with what is known of the merchant. */
export function customerFromMerchant(model: Model, form: MerchantAsCustomer): CustomerForm {
  const { property, enterpriseId, signerId, addr } = model.merchants.get(form.tenantId);
  const signer = model.signers.get(signerId);
  return {
    nature: property,
    enterpriseId,
    addr,
    salesBdId: form.salesBdId,
    customerSourceId: '2',
    customerSourceSubId: '22',
    enterpriseType: form.enterpriseType,
    businessDomains: form.constructionDomain ? [form.constructionDomain] : [],
    businessCoverage: form.businessCoverage,
    ...(form.contacts
      ? { contractSignerName: form.contacts, contractSignerPhone: form.phone ?? '' }
      : {
          contractSignerId: signerId,
          contractSignerName: signer.name,
          contractSignerPhone: signer.mobile,
          contractSignerIdNumber: signer.idCardNumber,
        }),
  };
}
