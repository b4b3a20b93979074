import type { ReactNode } from 'react';
import { dictionary } from '@/form/choosers/dictionary';
import type { FieldConfig } from '@/form/fieldTypes';
import type { DictKey } from '@/stores/dictStore';
import { userStore } from '@/stores/userStore';
import type { Enterprise } from '../Enterprise';
import { invoiceValues } from './invoiceFields';
import type { PartyAddress } from './partyAddress';
import { minLength, digitsOnly } from './rules';

/** Form fields that customers and merchants have in common. Where texts differ, the caller passes them. */

/**
 * A field is only required while it can be edited. The same holds for its other rules: nobody could correct the value.
 */
export const requiredIf = (isOpen: boolean) => ({ required: isOpen, requiredContent: '*' });

interface SignerFields {
  /** 客户签署人 or 商户签署人 */
  title: string;
  /** Which of the three fields can be edited. `editable` is the default for the other options. */
  nameEditable?: boolean;
  editable?: boolean;
  phoneEditable?: boolean;
  idNumberEditable?: boolean;
  /** Added to the placeholders: says that contracts need the field. */
  needed: string;
}

export const signerFields = ({
  title,
  needed,
  editable = true,
  nameEditable = editable,
  phoneEditable = editable,
  idNumberEditable = editable,
}: SignerFields) => {
  const hint = (isOpen: boolean, what: string) => (isOpen ? `请输入${what}${needed}` : '-');
  return {
    contractSignerName: {
      title,
      valueType: 'searchInput',
      ...requiredIf(nameEditable),
      maxLength: 20,
      editable: nameEditable,
      placeholder: hint(nameEditable, '签署人姓名'),
    },
    contractSignerPhone: {
      title: '联系电话',
      // If only the phone number can be edited, the signer is fixed, and nobody else is suggested.
      valueType: phoneEditable && !editable ? 'text' : 'searchInput',
      ...requiredIf(phoneEditable),
      maxLength: 11,
      keyboardType: 'number-pad',
      rules: phoneEditable ? [{ type: 'phone' }] : [],
      editable: phoneEditable,
      placeholder: hint(phoneEditable, '联系电话'),
    },
    contractSignerIdNumber: {
      title: '身份证号码',
      maxLength: 18,
      rules: idNumberEditable ? [{ type: 'idCard' }] : [],
      editable: idNumberEditable,
      splitLine: true,
      placeholder: hint(idNumberEditable, '身份证号码'),
    },
  } satisfies Record<string, FieldConfig>;
};

/** The form's values for an enterprise. Missing ones are emptied, so that nothing remains of a former choice. */
export const enterpriseValues = ({
  name = '',
  unifiedSocialCreditCode = '',
  legalPerson = '',
}: Partial<Enterprise> = {}) => ({
  enterpriseName: name,
  unifiedSocialCreditCode,
  legalPerson,
  ...invoiceValues({ invoiceSubject: name, txIdNum: unifiedSocialCreditCode }),
});

export const enterpriseField = (disabled: boolean, needed: string, footer?: () => ReactNode) =>
  ({
    title: '所属企业',
    valueType: 'record',
    ...requiredIf(!disabled),
    returnType: 'object',
    from: take => $navigate('EnterprisePicker', { onSelect: take }),
    sets: (enterprise: Enterprise | null) => enterpriseValues(enterprise ?? {}),
    allowClear: false,
    disabled,
    placeholder: `请选择所属企业${needed}`,
    footer,
  }) satisfies FieldConfig;

/** A BD, as `bdField` submits them. */
export interface ChosenBd {
  value?: string;
  label?: string;
  mobile?: string;
}

/** The choices in the forms of both customers and merchants, as they are submitted. */
export interface PartyChoices {
  addr?: PartyAddress;
  enterprise?: Partial<Enterprise>;
  invoice?: string;
}

/** What the public registry says about the party's enterprise. Users can't edit it. */
export const registerFields = {
  enterpriseName: { title: '企业名称', editable: false },
  unifiedSocialCreditCode: { title: '统一社会信用代码', editable: false },
  legalPerson: { title: '法人姓名', editable: false, maxLength: 20 },
} satisfies Record<string, FieldConfig>;

const AUTH_TYPES = [
  { label: '企业收款认证：企业发起收款申请，收款到账后填写收款金额进行校验。', value: 'REMIT' },
  { label: '企业授权书：下载授权书完成盖章上传。', value: 'AUTHORIZATION_LETTER' },
  { label: '法人人脸认证：企业法人刷脸完成认证。', value: 'CORPORATE_FACE' },
  { label: '企业打款认证：发起一分钱进行企业实名校验。', value: 'PAYMENT' },
];

/** How the enterprise verifies its identity. */
export const authTypeField = (disabled?: boolean) =>
  ({
    title: '认证方式',
    valueType: 'picker',
    options: AUTH_TYPES,
    allowClear: false,
    numberOfLines: 2,
    disabled,
  }) satisfies FieldConfig;

export const isAuthorizationLetterAuth = (authType: unknown) => authType === 'AUTHORIZATION_LETTER';

/** The BD in charge of the party, chosen by region. For an existing party, a reassignment changes the BD instead. */
export const bdField = (title: string, role: string, regions: DictKey, isEditing: boolean) =>
  ({
    title,
    valueType: 'picker',
    ...dictionary(regions),
    ...requiredIf(!isEditing),
    pickerType: 'multipleColumns',
    returnType: 'object',
    itemValue: 'id',
    childrenKey: 'userList',
    itemChildrenKey: 'realName',
    itemChildrenValue: 'userId',
    defaultValue: isEditing ? undefined : userStore.checkRole(role),
    disabled: isEditing,
    editedElsewhere: isEditing,
  }) satisfies FieldConfig;

const amount = (title: string, unit: string, max: number, precision: number) =>
  ({
    title,
    unit,
    keyboardType: 'numeric',
    rules: [{ type: 'number' }, { min: 0 }, { max }, { precision }],
  }) satisfies FieldConfig;

export const assetFields = {
  totalAssets: amount('总资产', '万', 100000000, 4),
  assetLiabilityRatio: amount('资产负债率', '%', 1000000, 2),
};

const accountRules = [minLength(8, '对公银行账号最少输入8位'), digitsOnly('对公银行账号只能输入数字！')];

export const bankAccountField = (title: string, more: object = {}) =>
  ({ title, maxLength: 30, keyboardType: 'numeric', rules: accountRules, ...more }) satisfies FieldConfig;

export const invoiceKindField = {
  title: '开票类型',
  valueType: 'picker',
  options: [
    { label: '普票或专票', value: 'ALL' },
    { label: '普票', value: 'ordinaryInvoice' },
    { label: '专票', value: 'specialInvoice' },
    { label: '不开票', value: 'noInvoice' },
  ],
} satisfies FieldConfig;

export const paymentField = {
  title: '常用付款方式',
  valueType: 'picker',
  options: [
    { label: '预付', value: 'PREPAYMENT' },
    { label: '现款', value: 'CASH' },
    { label: '账期', value: 'ACCOUNTING_PERIOD' },
  ],
} satisfies FieldConfig;

/** The person who makes the decisions in an enterprise. */
export const decisionMakerFields = {
  keyDecisionMaker: { title: '关键决策人', maxLength: 10 },
  decisionMakerTel: { title: '决策人电话', keyboardType: 'phone-pad', rules: [{ type: 'phone' }] },
  decisionMakerAge: { title: '决策人年龄', valueType: 'picker', ...dictionary('decisionMakerAge') },
  decisionMakerPosition: { title: '决策人职位', maxLength: 10 },
} satisfies Record<string, FieldConfig>;
