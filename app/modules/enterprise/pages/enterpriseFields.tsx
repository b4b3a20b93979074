import { dictionary } from '@/form/choosers/dictionary';
import type { IdCardSide } from '@/form/attachments/idCardImages';
import type { LookUp } from '@/form/fields';
import type { FieldConfig, Fields } from '@/form/fieldTypes';
import { isNameTaken, NAME_IS_TAKEN } from '@/modules/component/enterprise/takenNames';
import { cardReading } from '@/modules/component/party/form/cardReading';
import { assetFields } from '@/modules/component/party/form/partyFields';

const refuseTaken: LookUp = {
  load: async (name: string) => {
    if (await isNameTaken(name)) throw new Error(NAME_IS_TAKEN);
  },
};

/** The basic fields. If `isFixed`, they were checked against the registry and can't be changed. */
export const basicFields = (isNew: boolean, isFixed: boolean) =>
  ({
    name: {
      title: '企业名称',
      valueType: 'searchInput',
      required: true,
      editable: !isFixed,
      looksUp: isNew ? refuseTaken : undefined,
    },
    unifiedSocialCreditCode: {
      title: '统一社会信用代码',
      editable: !isFixed,
      // Old numbers with 15 digits would fail the rule, and the user couldn't correct them here.
      rules: isFixed ? [] : [{ type: 'unifiedSocialCreditCode' }],
    },
    legalPerson: { title: '法人姓名', maxLength: 20, editable: !isFixed },
  }) satisfies Fields;

const LIMITS = '支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。';

const cardField = (title: string, side: IdCardSide, hint: string) =>
  ({
    title,
    valueType: 'idCard',
    idCardTypes: [side],
    idCardFrontTitle: '',
    idCardBackTitle: '',
    placeholder: hint + LIMITS,
    looksUp: {
      ...cardReading(side, objection => {
        $toast(objection ?? `${title}识别成功`);
        if (objection) throw new Error(`${title}识别失败，请重新上传`);
      }),
      pendingMessage: `${title}识别中，请稍后提交`,
    },
  }) satisfies FieldConfig;

/** The fields for the ID card of the legal representative. */
export const cardFields = {
  portrait: cardField(
    '身份证人像面',
    'idCardFront',
    '上传法人身份证人像面照片，要求可看清姓名、证件号码等信息；',
  ),
  emblem: cardField(
    '身份证国徽面',
    'idCardBack',
    '上传法人身份证国徽照片，要求可看清签发机关、有效期等信息；',
  ),
};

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
