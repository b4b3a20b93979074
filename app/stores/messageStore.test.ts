import { signedIn } from '@gateway/signedIn';
import { api } from '@/api/api';
import { messageStore } from './messageStore';

it('updates the number of unread messages: after a new message, after reading one, after reading all', async () => {
  const gateway = await signedIn();
  const counted = async () => {
    await messageStore.getMessageUnreadCount();
    return messageStore.unreadCount;
  };
  const before = await counted();
  gateway.actOutside('发送一条消息', '1001');
  expect(await counted()).toBe(before + 1);

  const { records } = await api.message.list({ page: 1, size: 1 });
  await messageStore.readMessageRequest(records[0]?.taskId);
  expect(await counted()).toBe(before);

  gateway.loseResponse('message.readAll');
  expect(await messageStore.readAllMessageRequest()).toBe(false);
  expect(await messageStore.readAllMessageRequest()).toBe(true);
  expect(await counted()).toBe(0);
});

it.each([
  [0, ''],
  [99, '99'],
  [100, '99+'],
])('%i unread messages show as "%s"', (count, text) => {
  messageStore.unreadCount = count;
  expect(messageStore.unreadCountDesc).toBe(text);
});
