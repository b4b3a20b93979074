import type { ReactNode } from 'react';
import { tagColors } from '@/modules/component/display/tagColors';
import { type ReasonedTag, reasonText } from '@/modules/component/party/reasonedTags';
import type { DictItem } from '@/stores/dictStore';
import type { Fields } from '@/form/fieldTypes';
import {
  addressFields,
  assetFields,
  authTypeField,
  dictField,
  signerFields,
} from '@/modules/component/party/form/partyFields';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

export interface BaseState {
  personal: boolean;
  isEditing: boolean;
  /** Verified, or bound by a contract: who they are is settled. */
  customerVerified: boolean;
  /** How the enterprise proves itself is settled. */
  authSettled: boolean;
  /** The signer was picked from those who have proved who they are. */
  signatoryVerified: boolean;
  /** An authorisation letter is how the enterprise proves itself. */
  letter: boolean;
  defaultBd: unknown;
  /** What the register warns of about the enterprise. */
  tags?: ReasonedTag[];
  lists: Partial<
    Record<'salesPrimaryRegion' | 'enterpriseType' | 'personnelSize' | 'customerLevel', DictItem[]>
  >;
  sources?: object[];
}

const LIMITS = '支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。';

const EnterpriseTags = ({ tags = [] }: { tags?: ReasonedTag[] }) =>
  tags.map((tag, index) => (
    <VyText
      key={index}
      style={{ fontSize: FontSize.fs_12, color: tagColors(tag.color ?? '', {}).color ?? '#999999' }}
    >
      {reasonText(tag)}
    </VyText>
  ));

const pictureHint = (before: string, shown: string, after: string) => (
  <>
    {before}
    <VyText style={{ color: color.red, fontSize: undefined }}>{shown}</VyText>
    {after + LIMITS}
  </>
);

const cardSide = (title: string, side: 'idCardFront' | 'idCardBack', upload: boolean, hint: ReactNode) => ({
  title,
  valueType: 'idCard' as const,
  idCardTypes: [side],
  idCardFrontTitle: '',
  idCardBackTitle: '',
  upload,
  placeholder: hint,
});

/** Who the customer is: the rows of the form's first page, by nature and by what is settled already. */
export function baseFields(state: BaseState): Fields {
  const { personal, customerVerified, signatoryVerified, isEditing, lists } = state;
  const signer = signerFields({
    title: '客户签署人',
    nameEditable: !customerVerified && !(signatoryVerified && isEditing),
    editable: !customerVerified && !signatoryVerified,
  });
  return {
    ...signer,
    ...(!personal && {
      enterprise: {
        title: '所属企业',
        valueType: 'picker',
        required: true,
        returnType: 'object',
        itemKey: 'name',
        itemValue: 'id',
        disabled: customerVerified,
        placeholder: '请选择所属企业（签署需要）',
        footer: () => <EnterpriseTags tags={state.tags} />,
      },
      authType: authTypeField(state.authSettled),
    }),
    sales: {
      title: '客户BD',
      valueType: 'picker',
      required: true,
      pickerType: 'multipleColumns',
      returnType: 'object',
      itemKey: 'name',
      itemValue: 'id',
      childrenKey: 'userList',
      itemChildrenKey: 'realName',
      itemChildrenValue: 'userId',
      options: lists.salesPrimaryRegion,
      defaultValue: state.defaultBd,
      disabled: isEditing,
    },
    customerSource: {
      title: '客户来源',
      valueType: 'picker',
      required: true,
      type: 'multi',
      itemKey: 'sourceName',
      itemValue: 'id',
      options: state.sources,
    },
    ...(!personal && {
      personnelSize: dictField('人员规模', { options: lists.personnelSize, placeholder: '选择人员规模' }),
      enterpriseType: dictField('企业层级/类型', {
        options: lists.enterpriseType,
        placeholder: '选择企业类型与规模',
      }),
    }),
    customerLevel: dictField('客户级别', { options: lists.customerLevel, placeholder: '选择客户级别' }),
    ...(personal && assetFields),
    ...addressFields,
    ...(!personal &&
      state.letter && {
        authorizationLetter: {
          title: '企业授权书（签署需要）',
          valueType: 'image',
          maxSize: 1,
          upload: !customerVerified,
          placeholder: `上传授权书复印件或照片，要求可看清被授权人姓名、电话、身份证号码，${LIMITS}`,
        },
      }),
    ...(personal && {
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
  };
}
