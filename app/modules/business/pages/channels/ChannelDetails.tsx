import { api } from '@/api/api';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { ListPage } from '@/kit/screen/ListPage';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { runTask } from '@/kit/screen/runTask';
import { channelClues } from '../clues/clueLists';
import { changeChannelUser } from './changeChannelUser';
import { type ChannelUser, channelUserProfile, hasCard, isDisabled } from './ChannelUser';
import { loadChannelUser } from './loadChannelUser';

declare module '@/services/screens' {
  interface Screens {
    ChannelDetails: { userId?: string };
  }
}

const clues = channelClues();

const channelTabs = (user: ChannelUser): PageTab[] => [
  { name: '基础信息', page: <ChannelBaseInfo user={user} /> },
  {
    name: '线索明细',
    page: <ListPage {...clues} focusRefresh query={{ channelUserId: user.userId }} />,
  },
];

/** Shows a channel partner, and the clues that they have brought. */
export const ChannelDetails = () => (
  <DetailScreen title="渠道详情" idKey="userId" load={loadChannelUser} tabs={channelTabs} />
);

const switchAccount = (user: ChannelUser) => {
  const { userId, salesBdId: newSalesBdId } = user;
  const [statusEnum, done] = isDisabled(user)
    ? (['ENABLED', '账号解禁成功'] as const)
    : (['DISABLED', '账号禁用成功'] as const);
  const send = () => api.channel.updateUserStatus({ userId, statusEnum, newSalesBdId });
  return runTask(() => changeChannelUser(userId, send, done));
};

const ChannelBaseInfo = ({ user }: { user: ChannelUser }) => (
  <>
    <RecordSections sections={channelUserProfile(user)} />
    <BottomActionBar
      title={hasCard(user) ? '修改银行卡' : '绑定银行卡'}
      onPress={() => $navigate('BindBankCard', { userId: user.userId })}
      subTitle={isDisabled(user) ? '账号解禁' : '账号禁用'}
      subOnPress={() => switchAccount(user)}
    />
  </>
);
