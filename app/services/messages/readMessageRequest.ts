import { api } from '@/api/api';

declare module '@/api/Calls' {
  interface Calls {
    'message.read': (taskIds: string[]) => void;
  }
}

/** Marks one message of the message box as read. */
export async function readMessageRequest(taskId?: string): Promise<void> {
  if (!taskId) {
    $log('[messageStore]已读消息请求，taskId为空');
    return;
  }
  await api.message.read([taskId]).then(
    () => $log('消息标记已读成功！'),
    (error: Error) => $warn('消息标记已读失败: ', error.message),
  );
}
