import type { MenuEntry } from '@/kit/display/MenuCard';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';

const countText = (channelUsers: number) =>
  channelUsers > 0 ? `共${channelUsers}渠道用户` : '还没有渠道用户';

/** The channel menu of a sales BD. `channelUsers` is undefined while the number isn't known. */
export const centerMenu = (channelUsers?: number): MenuEntry[] => [
  {
    icon: 'mine_icon_my_channel',
    title: '我的渠道',
    value: channelUsers === undefined ? undefined : countText(channelUsers),
    onPress: () => $navigate('SelectListPage', { type: SELECT_TYPE.channel }),
  },
  {
    icon: 'mine_icon_invitation_code',
    title: '我的邀请码',
    onPress: () => $navigate('MyInvitationCode'),
  },
  { icon: 'mine_icon_commission', title: '佣金规则', onPress: () => $navigate('CommissionPlan') },
];
