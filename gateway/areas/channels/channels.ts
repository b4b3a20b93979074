import type { Area, Call } from '../../Area';
import { where } from '../../lists';
import { byLetter } from '../../model/letters';

const own = ({ model, user }: Call) => where(model.channelUsers.all, { salesBdId: user.id });

/** People outside who bring opportunities. */
export const channels: Area = {
  title: '渠道',
  handlers: {
    'channel.channelUserNum': call => own(call).length,

    'channel.channelUserList': call =>
      byLetter(
        own(call).map(({ id, realName, status, countAmount }) => ({
          userId: id,
          realName,
          status,
          countAmount,
          countClue: where(call.model.clues.all, { channelUserId: id }).length,
        })),
        row => row.realName,
      ),
  },
};
