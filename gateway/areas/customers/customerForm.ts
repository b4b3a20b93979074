import { refuse, requireFields, requireIdCardNumber, requireMobile } from '../../refuse';
import type { Model } from '../../model/createModel';
import type { CustomerRecord } from './customerRecord';
import type { Customer, CustomerProfile } from './Customer';
import type { Signer } from '../signers/Signer';
import { findUser } from '../people/users';

/** What the customer form sends: the profile, and the records that the customer is tied to. */
export interface CustomerForm extends CustomerProfile {
  /** Set when a known signer was chosen. */
  contractSignerId?: string;
  contractSignerName: string;
  contractSignerPhone: string;
  contractSignerIdNumber?: string;
  enterpriseId?: string;
  salesBdId: string;
}

type Lock = [
  isFixed: (record: CustomerRecord) => boolean,
  fields: (keyof CustomerForm & keyof CustomerRecord)[],
  desc: string,
];

/** What an edit may not change, and what it is told. */
const LOCKS: Lock[] = [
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

/** Refuses an edit that changes what is fixed by now. What is still missing may be filled in. */
export function respectLocks(record: CustomerRecord, form: CustomerForm): void {
  for (const [isFixed, fields, desc] of LOCKS) {
    if (isFixed(record) && fields.some(field => record[field] && form[field] !== record[field])) refuse(desc);
  }
}

/** Enters the signer as the form has them; who is verified stays as they are. */
function saveSigner(model: Model, known: Signer | undefined, fields: Omit<Signer, 'id' | 'realNameAuth'>) {
  if (!known) return model.signers.add({ ...fields, realNameAuth: 'UN_VERIFIED' });
  const { name, mobile, idCardNumber } = fields;
  const isSame = known.name === name && known.mobile === mobile && known.idCardNumber === idCardNumber;
  if (known.realNameAuth === 'VERIFIED' && !isSame) refuse('签署人已实名，姓名、电话和身份证号码不能修改');
  return model.signers.change(known.id, fields);
}

/** Checks the form and turns it into the customer's fields. `own` is the customer that it edits. */
export function readCustomerForm(model: Model, form: CustomerForm, own?: Customer) {
  requireFields(form, {
    nature: '客户性质',
    contractSignerName: '客户签署人',
    contractSignerPhone: '联系电话',
    salesBdId: '客户BD',
    customerSourceId: '客户来源',
    addr: '详细地址',
  });
  if (form.nature === 'ENTERPRISE') requireFields(form, { enterpriseId: '所属企业' });
  requireMobile(form.contractSignerPhone, '联系电话');
  requireMobile(form.decisionMakerTel, '决策人电话');
  requireIdCardNumber(form.contractSignerIdNumber);
  const { contractSignerId, contractSignerName, contractSignerPhone, contractSignerIdNumber, ...rest } = form;
  const { enterpriseId, salesBdId, ...profile } = rest;
  if (enterpriseId) model.enterprises.get(enterpriseId);

  const known = contractSignerId
    ? model.signers.get(contractSignerId)
    : model.signers.all.find(
        ({ name, mobile }) => name === contractSignerName && mobile === contractSignerPhone,
      );
  const twin = model.customers.all.find(
    other => other !== own && other.signerId === known?.id && other.enterpriseId === enterpriseId,
  );
  if (twin) refuse(`该客户已存在，客户BD为${findUser({ id: twin.salesBdId }).realName}`);

  const signer = saveSigner(model, known, {
    name: contractSignerName,
    mobile: contractSignerPhone,
    idCardNumber: contractSignerIdNumber,
  });
  return { signerId: signer.id, enterpriseId, salesBdId, profile };
}
