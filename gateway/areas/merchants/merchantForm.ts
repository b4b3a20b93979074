import { pick } from 'es-toolkit';
import type { MerchantForm } from '@/modules/merchantInformation/pages/merchants/Merchant';
import type { Lock } from '../../locks';
import type { Model } from '../../model/createModel';
import { refuse, requireFields, requireIdCardNumber, requireMobile } from '../../refuse';
import { requireEntry } from '../referenceData/dictionaries';
import { findUser } from '../people/users';
import { knownSigner, saveSigner } from '../signers/contractSigner';
import { type Merchant, PROFILE_FIELDS } from './Merchant';
import type { MerchantRecord } from './merchantRecord';

const isSignerFixed = (record: MerchantRecord) =>
  record.hasNoSignContract ||
  (record.property === 'PERSONAL' ? record.personalRealNameAuth : record.enterpriseRealNameAuth) ===
    'VERIFIED';

/** The fields that can't be edited, some only under a condition, and the error texts for trying it. */
export const merchantLocks: Lock<MerchantRecord, MerchantForm>[] = [
  [() => true, ['property'], '商户性质不能修改'],
  [
    isSignerFixed,
    ['contractSignerName', 'contractSignerPhone', 'contractSignerIdNumber', 'enterpriseId'],
    '商户已认证或有待签合同，签署人和所属企业不能修改',
  ],
  [
    record => record.property === 'ENTERPRISE' && isSignerFixed(record),
    ['bankCityName', 'toPublicBankAccount', 'headOfficeBank', 'subbranchBank', 'bankNumber'],
    '商户已认证或有待签合同，收款信息不能修改',
  ],
  [
    ({ enterpriseRealNameAuth }) => enterpriseRealNameAuth === 'VERIFIED',
    ['authType'],
    '企业已认证，认证方式不能修改',
  ],
];

/** Checks the form and turns it into the merchant's fields. `own` is the merchant that it edits. */
export function readMerchantForm(
  model: Model,
  form: MerchantForm,
  own?: Merchant,
): Omit<Merchant, 'id' | 'createTime'> {
  requireFields(form, {
    property: '商户性质',
    contractSignerName: '商户签署人',
    contractSignerPhone: '联系电话',
    tenantSource: '商户来源',
    addr: '详细地址',
  });
  if (!own) requireFields(form, { merchantsBdId: '商户BD' });
  requireEntry('TENANT_SOURCE', form.tenantSource ?? '', '商户来源');
  if (form.property === 'ENTERPRISE') requireFields(form, { enterpriseId: '所属企业', authType: '认证方式' });
  if (form.authType === 'AUTHORIZATION_LETTER') requireFields(form, { authorizationLetter: '企业授权书' });
  requireMobile(form.contractSignerPhone, '联系电话');
  requireIdCardNumber(form.contractSignerIdNumber);
  const { property, enterpriseId, addr, invoiceInfoAddDTO: invoice } = form;
  if (enterpriseId) model.enterprises.get(enterpriseId);

  const known = knownSigner(model, form);
  const twin = model.merchants.all.find(
    other => other !== own && other.signerId === known?.id && other.enterpriseId === enterpriseId,
  );
  if (twin) refuse(`该商户已存在，商户BD为${findUser({ id: twin.merchantsBdId }).realName}`);

  const { id: signerId } = saveSigner(model, known, form);
  return {
    property,
    signerId,
    enterpriseId,
    // The BD changes only when the merchant is reassigned.
    merchantsBdId: own?.merchantsBdId ?? form.merchantsBdId,
    addr,
    profile: pick(form, PROFILE_FIELDS),
    invoice,
  };
}
