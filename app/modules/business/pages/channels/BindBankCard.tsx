import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { changeChannelUser } from './changeChannelUser';
import { type CardForm, type ChannelUser, hasCard } from './ChannelUser';
import { loadChannelUser } from './loadChannelUser';

declare module '@/services/screens' {
  interface Screens {
    BindBankCard: { userId: string };
  }
}

const fields = {
  certificateNum: {
    title: '身份证号码',
    required: true,
    rules: [{ type: 'idCard' }],
    placeholder: '请输入身份证号码',
  },
  cardNum: {
    title: '卡号',
    required: true,
    maxLength: 30,
    rules: [{ type: 'number' }],
    placeholder: '请输入本人身份证绑定的银行卡号',
  },
  bankName: { title: '开户行', required: true, maxLength: 50, placeholder: '请输入开户行' },
  subBankName: { title: '开户支行', required: true, maxLength: 50, placeholder: '请输入开户支行' },
} satisfies Fields;

/** The form's starting values: the stored card, and values without a field that are sent with it. */
const cardOf = ({ userBankCardVO, realName: accountName, userId }: ChannelUser) => ({
  ...userBankCardVO,
  accountName,
  userId,
  /** 1 stands for an identity card. */
  certificateType: 1,
});

/** The form for the bank card to which a channel partner's commissions are paid: adds it, or changes the stored one. */
export function BindBankCard() {
  const { userId = '' } = useParams<'BindBankCard'>();
  return (
    <FormScreen
      title={user => (hasCard(user) ? '修改银行卡' : '绑定银行卡')}
      formTitle="佣金将线下打款至以下银行卡内"
      formTitleMark
      id={userId}
      idKey="userId"
      load={() => loadChannelUser(userId)}
      fill={cardOf}
      fields={fields}
      save={(card: CardForm) =>
        card.id
          ? changeChannelUser(userId, () => api.channel.bankUpdate(card), '修改银行卡成功')
          : changeChannelUser(userId, () => api.channel.bankAdd(card), '绑定银行卡成功')
      }
      saveTitle="提交"
      onSaved={() => $goBack()}
    />
  );
}
