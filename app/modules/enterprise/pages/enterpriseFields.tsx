import { dictionary } from '@/form/choosers/dictionary';
import { FieldNote } from '@/form/FieldNote';
import type { FieldConfig, Fields } from '@/form/fieldTypes';
import { NAME_IS_TAKEN } from '@/modules/component/enterprise/useTakenNames';
import { assetFields } from '@/modules/component/party/form/partyFields';
import { CARD_SIDES, type cardReadings, type CardSide } from './cardReadings';

/** What was compared with the registry can't be changed. */
export const basicFields = (isFixed: boolean, isTaken: boolean): Fields => ({
  name: {
    title: '企业名称',
    valueType: 'searchInput',
    required: true,
    editable: !isFixed,
    footer: isTaken ? () => <FieldNote text={NAME_IS_TAKEN} /> : undefined,
  },
  unifiedSocialCreditCode: {
    title: '统一社会信用代码',
    editable: !isFixed,
    rules: [{ type: 'unifiedSocialCreditCode' }],
  },
  legalPerson: { title: '法人姓名', maxLength: 20, editable: !isFixed },
});

const LIMITS = '支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。';

export function cardFields({ check }: ReturnType<typeof cardReadings>): Fields {
  const cardField = (side: CardSide, hint: string) =>
    ({
      title: CARD_SIDES[side].name,
      valueType: 'idCard',
      idCardTypes: [CARD_SIDES[side].shown],
      idCardFrontTitle: '',
      idCardBackTitle: '',
      placeholder: hint + LIMITS,
      rules: [{ validator: (card: unknown) => check(side, card) }],
    }) satisfies FieldConfig;
  return {
    portrait: cardField('portrait', '上传法人身份证人像面照片，要求可看清姓名、证件号码等信息；'),
    emblem: cardField('emblem', '上传法人身份证国徽照片，要求可看清签发机关、有效期等信息；'),
  };
}

export const riskFields = {
  registeredCapital: { title: '注册资本', valueType: 'picker', ...dictionary('registeredCapital') },
  paidInCapital: { ...assetFields.totalAssets, title: '实缴资本' },
  totalAssets: assetFields.totalAssets,
  registerYears: {
    title: '已注册年限',
    unit: '年',
    keyboardType: 'numeric',
    rules: [{ type: 'integer' }, { min: 0 }, { max: 1000 }],
  },
  ratioOfLiabilities: assetFields.assetLiabilityRatio,
} satisfies Fields;
