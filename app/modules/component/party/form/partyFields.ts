import type { ReactNode } from 'react';
import { dictionary } from '@/form/choosers/dictionary';
import type { FieldConfig } from '@/form/fieldTypes';
import type { DictKey } from '@/stores/dictStore';
import { userStore } from '@/stores/userStore';

/** Fields that customers and merchants are described with. Where the two differ, the caller names it. */

interface SignerFields {
  /** 客户签署人 or 商户签署人 */
  title: string;
  /** Which of the three can be changed now. */
  nameEditable?: boolean;
  editable?: boolean;
}

export const signerFields = ({ title, editable = true, nameEditable = editable }: SignerFields) =>
  ({
    contractSignerName: {
      title,
      valueType: 'searchInput',
      required: true,
      maxLength: 20,
      editable: nameEditable,
      placeholder: '请输入签署人姓名（签署需要）',
    },
    contractSignerPhone: {
      title: '联系电话',
      valueType: 'searchInput',
      required: true,
      maxLength: 11,
      keyboardType: 'number-pad',
      rules: [{ type: 'phone' }],
      editable,
      placeholder: '请输入联系电话（签署需要）',
    },
    contractSignerIdNumber: {
      title: '身份证号码',
      maxLength: 18,
      rules: [{ type: 'idCard' }],
      editable,
      splitLine: true,
      placeholder: '请输入身份证号码（签署需要）',
    },
  }) satisfies Record<string, FieldConfig>;

export const enterpriseField = (disabled: boolean, footer?: () => ReactNode) =>
  ({
    title: '所属企业',
    valueType: 'picker',
    required: true,
    returnType: 'object',
    itemKey: 'name',
    itemValue: 'id',
    disabled,
    placeholder: '请选择所属企业（签署需要）',
    footer,
  }) satisfies FieldConfig;

const AUTH_TYPES = [
  { label: '企业收款认证：企业发起收款申请，收款到账后填写收款金额进行校验。', value: 'REMIT' },
  { label: '企业授权书：下载授权书完成盖章上传。', value: 'AUTHORIZATION_LETTER' },
  { label: '法人人脸认证：企业法人刷脸完成认证。', value: 'CORPORATE_FACE' },
  { label: '企业打款认证：发起一分钱进行企业实名校验。', value: 'PAYMENT' },
];

/** How the enterprise proves who it is. */
export const authTypeField = (disabled?: boolean) =>
  ({
    title: '认证方式',
    valueType: 'picker',
    options: AUTH_TYPES,
    allowClear: false,
    numberOfLines: 2,
    disabled,
  }) satisfies FieldConfig;

export const isLetter = (authType: unknown) => authType === 'AUTHORIZATION_LETTER';

/** Who looks after the party, chosen by region. Later on it is handed over instead. */
export const bdField = (title: string, role: string, regions: DictKey, isEditing: boolean) =>
  ({
    title,
    valueType: 'picker',
    ...dictionary(regions),
    required: true,
    pickerType: 'multipleColumns',
    returnType: 'object',
    itemValue: 'id',
    childrenKey: 'userList',
    itemChildrenKey: 'realName',
    itemChildrenValue: 'userId',
    defaultValue: isEditing ? undefined : userStore.checkRole(role),
    disabled: isEditing,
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

export const addressFields = {
  addr: {
    title: '详细地址',
    valueType: 'picker',
    required: true,
    numberOfLines: 3,
    placeholder: '选择详细地址（签署需要）',
  },
  otherAddress: { title: '地址补充说明', maxLength: 50, placeholder: '如标志性建筑物、门牌号等' },
} satisfies Record<string, FieldConfig>;

export const digits = (message: string) => ({ type: 'number' as const, message });
const atLeast = (length: number, message: string) => ({ pattern: new RegExp(`^.{${length},}$`), message });

const accountRules = [atLeast(8, '对公银行账号最少输入8位'), digits('对公银行账号只能输入数字！')];

export const bankAccountField = (title: string, more: object = {}) =>
  ({ title, maxLength: 30, keyboardType: 'numeric', rules: accountRules, ...more }) satisfies FieldConfig;

/** What invoices to the party are made out with. An enterprise's name and number come from its register entry. */
export function invoiceFields(personal: boolean) {
  const hint = (name: string) => (personal ? `请输入${name}` : '请先选择所属企业');
  return {
    invoiceSubject: {
      title: '开票主体',
      maxLength: 50,
      editable: personal,
      placeholder: hint('开票主体名称'),
    },
    txIdNum: { title: '纳税人识别号', maxLength: 50, editable: personal, placeholder: hint('纳税人识别号') },
    contactAddress: { title: '开票地址', maxLength: 50, placeholder: '（专票必填）请输入开票地址' },
    phone: {
      title: '开票电话',
      maxLength: 20,
      keyboardType: 'phone-pad',
      rules: [digits('开票电话只能输入数字！'), atLeast(7, '开票电话最少输入7位!')],
      placeholder: '（专票必填）请输入开票电话',
    },
    bankName: { title: '开户行', maxLength: 50, placeholder: '（专票必填）请输入开户行地址' },
    bankAccount: {
      title: '银行账号',
      maxLength: 30,
      keyboardType: 'numeric',
      rules: [digits('对公银行账号只能输入数字！'), atLeast(8, '对公银行账号最少输入8位!')],
      placeholder: '（专票必填）请输入银行账号',
    },
  } satisfies Record<string, FieldConfig>;
}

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

/** Who decides in an enterprise. */
export const decisionMakerFields = {
  keyDecisionMaker: { title: '关键决策人', maxLength: 10 },
  decisionMakerTel: { title: '决策人电话', keyboardType: 'phone-pad', rules: [{ type: 'phone' }] },
  decisionMakerAge: { title: '决策人年龄', valueType: 'picker', ...dictionary('decisionMakerAge') },
  decisionMakerPosition: { title: '决策人职位', maxLength: 10 },
} satisfies Record<string, FieldConfig>;
