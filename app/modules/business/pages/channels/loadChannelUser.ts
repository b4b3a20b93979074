import { api } from '@/api/api';
import type { ChannelUser } from './ChannelUser';

/** Loads a partner. A response without `userId` counts as a failure, as all actions on the page need the id. */
export async function loadChannelUser(id: string): Promise<ChannelUser> {
  const user = await api.channel.channelUserDetail({ id });
  if (!user?.userId) throw new Error('服务器开小差~!');
  return { ...user, userId: user.userId };
}
