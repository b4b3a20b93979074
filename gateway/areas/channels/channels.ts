import { pick } from 'es-toolkit';
import type { CardForm } from '@/modules/business/pages/channels/ChannelUser';
import { area, type Call } from '../../Area';
import { where } from '../../lists';
import { time } from '../../model/clock';
import { byLetter } from '../../model/letters';
import { refuse, requireFields, requireIdCardNumber } from '../../refuse';
import { findUser } from '../people/users';
import { cardIdOf, type ChannelUser } from './ChannelUser';

const STATES = { ENABLED: '正常', DISABLED: '禁用' };

/** The commission in yuan for each clue that has led to a signed order. */
const COMMISSION = 1400;

const own = ({ model, user }: Call) => where(model.channelUsers.all, { salesBdId: user.id });

function ownUser(call: Call, id: string): ChannelUser {
  const channelUser = call.model.channelUsers.get(id);
  return channelUser.salesBdId === call.user.id ? channelUser : refuse('只能查看自己的渠道用户');
}

const change = ({ model }: Call, id: string, fields: Partial<ChannelUser>) =>
  !!model.channelUsers.change(id, fields);

function readCard(form: CardForm, { realName }: ChannelUser) {
  requireFields(form, {
    certificateNum: '身份证号码',
    cardNum: '卡号',
    bankName: '开户行',
    subBankName: '开户支行',
  });
  requireIdCardNumber(form.certificateNum);
  if (!/^\d{12,30}$/.test(form.cardNum)) refuse('卡号不正确');
  if (form.accountName !== realName) refuse('只能绑定本人的银行卡');
  return pick(form, [
    'certificateType',
    'certificateNum',
    'cardNum',
    'bankName',
    'subBankName',
    'accountName',
    'userId',
  ]);
}

const invitationCode = ({ id }: Call['user']) => `lx${id}`;

/** Channel partners: people outside the company who bring opportunities. */
export const channels = area({
  title: '渠道',
  handlers: {
    'channel.channelUserNum': call => own(call).length,

    'channel.channelUserList': call =>
      byLetter(
        own(call).map(({ id, realName, status }) => {
          const brought = where(call.model.clues.all, { channelUserId: id });
          const countAmount = COMMISSION * where(brought, { clueStatus: 'COMPLETION' }).length;
          return { userId: id, realName, status, countAmount, countClue: brought.length };
        }),
        row => row.realName,
      ),

    'channel.channelUserDetail': (call, query) => {
      const { id, identity, card, modifierId, ...visible } = ownUser(call, query.id);
      return {
        ...visible,
        userId: id,
        identityEnumLabel: identity,
        statusLabel: STATES[visible.status],
        modifier: findUser({ id: modifierId }).realName,
        userBankCardVO: card,
      };
    },

    'channel.updateUserStatus': (call, { userId, statusEnum, newSalesBdId }) => {
      ownUser(call, userId);
      if (!(statusEnum in STATES)) refuse('账号状态不正确');
      return change(call, userId, {
        status: statusEnum,
        salesBdId: findUser({ id: newSalesBdId }).id,
        updateTime: time(),
        modifierId: call.user.id,
      });
    },

    'channel.bankAdd': (call, form) => {
      const channelUser = ownUser(call, form.userId);
      if (channelUser.card) refuse('该渠道用户已绑定银行卡，请返回后修改');
      const card = { ...readCard(form, channelUser), id: cardIdOf(channelUser.id) };
      return change(call, channelUser.id, { card });
    },

    'channel.bankUpdate': (call, form) => {
      const channelUser = ownUser(call, form.userId);
      const { card } = channelUser;
      if (!card || card.id !== form.id) refuse('银行卡已变更，请返回后重试');
      return change(call, channelUser.id, { card: { ...card, ...readCard(form, channelUser) } });
    },

    'channel.invitationCode': ({ user }) => invitationCode(user),

    'channel.shareUrl': ({ user, origin }) =>
      `${origin}/static/applet/protocol/channel-commission-rules.html?code=${invitationCode(user)}`,
  },
});
