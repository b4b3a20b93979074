import { api } from '@/api/api';
import type { ChannelUser } from './ChannelUser';

/** The partner as the server knows them now. Nothing can be done with one that it says nothing of. */
export async function loadChannelUser(id: string): Promise<ChannelUser> {
  const user = await api.channel.channelUserDetail({ id });
  if (!user?.userId) throw new Error('服务器开小差~!');
  return { ...user, userId: user.userId };
}
