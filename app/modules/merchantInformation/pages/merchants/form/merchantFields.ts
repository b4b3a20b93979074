import { dictionary } from '@/form/choosers/dictionary';
import { type Fields, when } from '@/form/fieldTypes';
import { addressFields } from '@/modules/component/party/form/partyAddress';
import {
  assetFields,
  authTypeField,
  bdField,
  enterpriseField,
  isAuthorizationLetterAuth,
  requiredIf,
  signerFields,
} from '@/modules/component/party/form/partyFields';
import { hasVerified } from '@/modules/component/party/partyCodes';
import type { Merchant } from '../Merchant';
import { isOtherSource } from '../tenantSource';

export interface MerchantState {
  /** The stored merchant; empty for a new one. */
  record: Partial<Merchant>;
  isEditing: boolean;
  personal: boolean;
}

/** The form's values that other fields depend on. */
export interface MerchantChoices {
  /** How the enterprise is verified, such as by an authorization letter. */
  authType?: string;
  tenantSource?: { value?: string };
}

const NEEDED = '(签署需要)';

const LEVELS = [
  { label: '区域内头部商户', value: 'LARGE' },
  { label: '区域内普通商户', value: 'MEDIUM' },
  { label: '区域内小散商户', value: 'SMALL' },
];

/** Signer and account can be changed until the merchant is verified or a contract is waiting to be signed. */
export function isSignerSettled({ record, isEditing, personal }: MerchantState): boolean {
  const state = personal ? record.personalRealNameAuth : record.enterpriseRealNameAuth;
  const isOpen =
    ['UN_VERIFIED', 'ALREADY_CREATED_ACCOUNT'].includes(state ?? '') && !record.hasNoSignContract;
  return isEditing && !isOpen;
}

/** The fields of the first page, 基本信息. Verification and contracts lock some of them. */
export function merchantFields(state: MerchantState, { authType, tenantSource }: MerchantChoices) {
  const { record, isEditing, personal } = state;
  const isSettled = isSignerSettled(state);
  const isVerified = hasVerified(record.enterpriseRealNameAuth);
  return {
    ...signerFields({ title: '商户签署人', needed: NEEDED, editable: !isSettled }),
    ...when(!personal, {
      enterprise: enterpriseField(isSettled, NEEDED),
      authType: {
        ...authTypeField(isVerified),
        ...requiredIf(!isVerified),
        // A letter that was uploaded earlier doesn't count for a new verification.
        sets: (choice: { value?: string } | null) =>
          isAuthorizationLetterAuth(choice?.value) ? { authorizationLetter: [] } : undefined,
      },
    }),
    merchants: bdField('商户BD', 'MERCHANTS_BD', 'merchantsPrimaryRegion', isEditing),
    tenantSource: {
      title: '商户来源',
      valueType: 'picker',
      ...dictionary('tenantSource'),
      required: true,
      returnType: 'object',
      sets: (source: { value?: string } | null) =>
        source && !isOtherSource(source.value) ? { tenantSourceMsg: '' } : undefined,
    },
    ...when(isOtherSource(tenantSource?.value), {
      tenantSourceMsg: {
        title: '商户来源说明',
        required: isOtherSource(record.tenantSource),
        maxLength: 10,
        placeholder: '请说明商户来源',
      },
    }),
    ...when(!personal, {
      personnelSize: {
        title: '人员规模',
        valueType: 'picker',
        ...dictionary('personnelSize'),
        placeholder: '选择人员规模',
      },
    }),
    tenantLevel: { title: '商户级别', valueType: 'picker', options: LEVELS, placeholder: '选择商户级别' },
    ...when(personal, assetFields),
    ...addressFields,
    addr: { ...addressFields.addr, placeholder: '选择详细地址' },
    ...when(!personal && isAuthorizationLetterAuth(authType), {
      authorizationLetter: {
        title: '企业授权书',
        valueType: 'image',
        required: true,
        maxSize: 1,
        placeholder:
          '上传授权书复印件或照片，要求可看清被授权人 姓名、电话、身份证号码，支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。',
      },
    }),
    ...when(personal, {
      idCard: {
        title: '法人身份证',
        valueType: 'idCard',
        placeholder: '上传法人身份证复印件或照片，要求可看清姓名、证件号码等信息；单张图片大小10M以内。',
      },
    }),
  } satisfies Fields;
}
