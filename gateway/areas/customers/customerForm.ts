import type { CustomerForm } from '@/modules/merchantInformation/pages/customers/Customer';
import type { Lock } from '../../locks';
import { refuse, requireFields, requireIdCardNumber, requireMobile } from '../../refuse';
import type { Model } from '../../model/createModel';
import type { CustomerRecord } from './customerRecord';
import type { Customer } from './Customer';
import { knownSigner, saveSigner, withoutSigner } from '../signers/contractSigner';
import { findUser } from '../people/users';

/** The fields that can't be edited, some only under a condition, and the error texts for trying it. */
export const customerLocks: Lock<CustomerRecord, CustomerForm>[] = [
  [() => true, ['nature'], '客户性质不能修改'],
  [() => true, ['salesBdId'], '客户BD只能通过转派变更'],
  [
    ({ hasContract, enterpriseRealNameAuth }) => hasContract || enterpriseRealNameAuth === 'VERIFIED',
    ['contractSignerName', 'contractSignerPhone', 'contractSignerIdNumber', 'enterpriseId', 'authType'],
    '客户已认证或已签合同，签署人、所属企业和认证方式不能修改',
  ],
  [
    ({ hasContract }) => hasContract,
    ['invoiceBankCityName', 'invoiceBankAccount', 'invoiceHeadBankName', 'invoiceBankName', 'invoiceBankNum'],
    '客户已签合同，收款信息不能修改',
  ],
];

/** Refuses a second customer with the same signer and enterprise. */
export function refuseDuplicate(
  model: Model,
  { signerId, enterpriseId }: Partial<Pick<Customer, 'signerId' | 'enterpriseId'>>,
  own?: Customer,
): void {
  const twin = model.customers.all.find(
    other => other !== own && other.signerId === signerId && other.enterpriseId === enterpriseId,
  );
  if (twin) refuse(`该客户已存在，客户BD为${findUser({ id: twin.salesBdId }).realName}`);
}

/** Checks the form and turns it into the customer's fields. `own` is the customer that it edits. */
export function readCustomerForm(model: Model, form: CustomerForm, own?: Customer) {
  requireFields(form, {
    nature: '客户性质',
    contractSignerName: '客户签署人',
    contractSignerPhone: '联系电话',
    customerSourceId: '客户来源',
    addr: '详细地址',
  });
  if (!own) requireFields(form, { salesBdId: '客户BD' });
  if (form.nature === 'ENTERPRISE') requireFields(form, { enterpriseId: '所属企业' });
  requireMobile(form.contractSignerPhone, '联系电话');
  requireMobile(form.decisionMakerTel, '决策人电话');
  requireIdCardNumber(form.contractSignerIdNumber);
  const { enterpriseId, salesBdId, ...profile } = withoutSigner(form);
  if (enterpriseId) model.enterprises.get(enterpriseId);

  const known = knownSigner(model, form);
  refuseDuplicate(model, { signerId: known?.id, enterpriseId }, own);

  const signer = saveSigner(model, known, form);
  return { signerId: signer.id, enterpriseId, salesBdId: own?.salesBdId ?? salesBdId, profile };
}
