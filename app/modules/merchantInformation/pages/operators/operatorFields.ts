import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { requiredIf } from '@/modules/component/party/form/partyFields';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { isVerified, type Operator, type OwnMerchant } from './Operator';

function chooseMerchant(take: (merchant: object) => void): void {
  $navigate('SelectListPage', {
    type: SELECT_TYPE.tenantlist,
    selectListener: merchant =>
      merchant.tenantName
        ? take({ ...merchant, label: merchant.tenantName })
        : $toast('商户名称为空无法选择！'),
  });
}

/** The form fields of a machine operator, who can't leave a merchant while timesheets are missing there. */
export function operatorFields(_: FormValues, operator: Partial<Operator>) {
  const operatorId = operator.id;
  const requireLeave = async (merchant: unknown) => {
    const { tenantId } = (merchant ?? {}) as OwnMerchant;
    if (!operatorId || !tenantId) return;
    if ((await api.operator.operatorCanunbind({ operatorId, tenantId })) !== true) {
      throw new Error('该关联商户存在未添加台班单，请完成台班单添加后再来进行该操作');
    }
  };
  const merchantField = (title: string) =>
    ({
      title,
      valueType: 'record',
      required: true,
      requiredTips: `${title}不能为空!`,
      returnType: 'object',
      placeholder: '请选择所属商户',
      allowClear: false,
      from: chooseMerchant,
      mayChange: requireLeave,
    }) satisfies Fields[string];

  const disabled = isVerified(operator);
  const ofPerson = { ...requiredIf(!disabled), disabled };
  return {
    merchant: merchantField('所属商户'),
    others: {
      nameInMessages: '所属商户',
      valueType: 'rows',
      add: '添加所属商户',
      fields: (_row: FormValues, number: number) => ({ merchant: merchantField(`所属商户${number}`) }),
      beforeRemove: ({ merchant }: FormValues) => requireLeave(merchant),
    },
    name: { title: '姓名', ...ofPerson, maxLength: 10 },
    phone: { title: '电话', ...ofPerson, maxLength: 11, rules: disabled ? [] : [{ type: 'phone' }] },
    idCardNumber: {
      title: '身份证号码',
      ...ofPerson,
      maxLength: 18,
      rules: disabled ? [] : [{ type: 'idCard' }],
    },
  } satisfies Fields;
}
