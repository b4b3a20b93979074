import type { ReactNode } from 'react';
import { api } from '@/api/api';
import type { IdCardSide } from '@/form/attachments/idCardImages';
import { dictionary } from '@/form/choosers/dictionary';
import { type Fields, when } from '@/form/fieldTypes';
import { isChinese } from '@/modules/component/party/chineseText';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { EnterpriseTags } from '@/modules/component/party/EnterpriseTags';
import { cardReading } from '@/modules/component/party/form/cardReading';
import { addressFields } from '@/modules/component/party/form/partyAddress';
import {
  assetFields,
  authTypeField,
  bdField,
  enterpriseField,
  isAuthorizationLetterAuth,
  signerFields,
} from '@/modules/component/party/form/partyFields';
import type { KnownSigner } from '@/modules/component/party/form/useSignatory';
import { hasVerified } from '@/modules/component/party/partyCodes';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { Customer } from '../Customer';

export interface BaseState {
  /** The stored customer; empty for a new one. */
  record: Partial<Customer>;
  isEditing: boolean;
  personal: boolean;
}

/** The form's values that other fields depend on. */
export interface BaseValues {
  signer?: KnownSigner;
  /** How the enterprise is verified, such as by an authorization letter. */
  authType?: string;
  enterprise?: Enterprise;
}

/** Appended to the placeholders of fields that contracts need. */
export const NEEDED_TO_SIGN = '（签署需要）';

const LIMITS = '支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。';

const pictureHint = (before: string, shown: string, after: string) => (
  <>
    {before}
    <VyText style={{ color: color.red, fontSize: FontSize.fs_12 }}>{shown}</VyText>
    {after + LIMITS}
  </>
);

function requireChinese(name: unknown): void {
  if (!isChinese((name as string).trim())) throw new Error('客户签署人只能输入中文');
}

/** One side of an identity card. The picture is removed if the server can't read it. */
const cardSide = (title: string, side: IdCardSide, upload: boolean, hint: ReactNode) => ({
  title,
  valueType: 'idCard' as const,
  idCardTypes: [side],
  idCardFrontTitle: '',
  idCardBackTitle: '',
  upload,
  placeholder: hint,
  looksUp: {
    ...cardReading(side, objection => objection && { [side]: [], objection }),
    fallback: () => undefined,
  },
});

/** The fields of the first page, 基本信息. Verification and contracts lock some of them. */
export function baseFields({ record, personal, isEditing }: BaseState, values: BaseValues) {
  const { signer, authType, enterprise } = values;
  const authSettled = hasVerified(record.enterpriseRealNameAuth) || !!record.hasContract;
  // Unless the server says otherwise, the same facts settle the customer's identity.
  const customerVerified = record.customerVerified ?? authSettled;
  const signatoryVerified = hasVerified(signer?.realNameAuth);
  const editable = !customerVerified && !signatoryVerified;
  const nameEditable = !customerVerified && !(signatoryVerified && isEditing);
  const signatory = signerFields({
    title: '客户签署人',
    needed: NEEDED_TO_SIGN,
    nameEditable,
    editable,
    // Contracts need both, so a missing one can still be entered.
    phoneEditable: editable || (!!signer && !signer.mobile),
    idNumberEditable: editable || (!!signer && !signer.idCardNumber),
  });
  return {
    ...signatory,
    contractSignerName: {
      ...signatory.contractSignerName,
      // A locked name isn't checked, as the user couldn't correct it.
      rules: nameEditable ? [{ validator: requireChinese }] : [],
    },
    ...when(!personal, {
      enterprise: enterpriseField(customerVerified, NEEDED_TO_SIGN, () => (
        <EnterpriseTags
          known={enterprise?.id === record.enterpriseId ? record.enterpriseTags : undefined}
          picked={enterprise}
        />
      )),
      authType: authTypeField(authSettled),
    }),
    sales: bdField('客户BD', 'SALES_BD', 'salesPrimaryRegion', isEditing),
    customerSource: {
      title: '客户来源',
      valueType: 'picker',
      required: true,
      type: 'multi',
      itemKey: 'sourceName',
      itemValue: 'id',
      load: () => api.customer.getCustomerSourceTree(),
    },
    ...when(!personal, {
      personnelSize: {
        title: '人员规模',
        valueType: 'picker',
        ...dictionary('personnelSize'),
        placeholder: '选择人员规模',
      },
      enterpriseType: {
        title: '企业层级/类型',
        valueType: 'picker',
        ...dictionary('enterpriseType'),
        placeholder: '选择企业类型与规模',
      },
    }),
    customerLevel: {
      title: '客户级别',
      valueType: 'picker',
      ...dictionary('customerLevel'),
      placeholder: '选择客户级别',
    },
    ...when(personal, assetFields),
    ...addressFields,
    ...when(!personal && isAuthorizationLetterAuth(authType), {
      authorizationLetter: {
        title: '企业授权书（签署需要）',
        valueType: 'image',
        maxSize: 1,
        upload: !customerVerified,
        placeholder: pictureHint(
          '上传授权书复印件或照片，要求可看清被授权人',
          '姓名、电话、身份证号码',
          '，',
        ),
      },
    }),
    ...when(personal, {
      idCardFront: cardSide(
        '身份证人像面（签署需要）',
        'idCardFront',
        !customerVerified,
        pictureHint('上传法人身份证人像面照片，要求可看清', '姓名、证件号码', '等信息；'),
      ),
      idCardBack: cardSide(
        '身份证国徽面（签署需要）',
        'idCardBack',
        !customerVerified,
        pictureHint('上传法人身份证国徽照片，要求可看清', '签发机关、有效期', '等信息；'),
      ),
    }),
  } satisfies Fields;
}
