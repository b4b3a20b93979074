import { computed, makeObservable, observable, runInAction } from 'mobx';
import { api } from '@/api/api';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import { latest } from '@/services/latest';
import { pushNavigate } from '@/services/messages/pushNavigate';
import { PushUtil } from '@/services/messages/PushUtil';
import { readMessageRequest } from '@/services/messages/readMessageRequest';

declare module '@/api/Calls' {
  interface Calls {
    'message.unreadCount': (query?: { channel: 'CRM_APP' }) => number;
    'message.readAll': (query: { channel: 'CRM_APP' }) => void;
    'message.list': (query: PagedQuery & { channel?: string }) => PagedResult<MessageRecord>;
  }
}

/** One message of the message centre (消息中心). */
export interface MessageRecord {
  id: string;
  title: string;
  content: string;
  createTime: string;
  status: 'UNREAD' | 'READ';
  taskId: string;
  /** JSON text that names the screen to open and its parameters. */
  navigate?: string;
}

const LOG = {
  read: '[messageStore]收到导航路由参数为：',
  failed: '[messageStore]收到导航路由参数解析失败：',
};

/** The user's messages: counts the unread ones, and opens the screen that a message is about. */
class MessageStore {
  unreadCount = 0;
  private startRequest = latest();

  constructor() {
    makeObservable(this, { unreadCount: observable, unreadCountDesc: computed });
  }

  /** The badge's text; empty when everything is read. */
  get unreadCountDesc(): string {
    if (this.unreadCount > 99) return '99+';
    return this.unreadCount > 0 ? String(this.unreadCount) : '';
  }

  /** Opens the message's screen, and marks the message as read. */
  readMessage({ taskId, navigate, status }: Partial<MessageRecord> = {}): void {
    pushNavigate.open(pushNavigate.parse(navigate, LOG));
    if (taskId && status === 'UNREAD') void this.readMessageRequest(taskId);
  }

  readMessageRequest = readMessageRequest;

  /** Marks all messages as read. Returns false if that fails. */
  async readAllMessageRequest(): Promise<boolean> {
    try {
      await api.message.readAll({ channel: 'CRM_APP' });
      $log('消息标记已读全部成功！');
      return true;
    } catch (error) {
      $warn('消息标记已读全部失败: ', (error as Error).message);
      return false;
    }
  }

  /** Reloads the number of unread messages, which screens and the app's icon show. */
  async getMessageUnreadCount(): Promise<void> {
    const isNewest = this.startRequest();
    try {
      const reply = await api.message.unreadCount({ channel: 'CRM_APP' });
      if (isNewest()) this.show(parseInt(String(reply), 10) || 0);
    } catch (error) {
      $warn('err:', (error as Error).message);
    }
  }

  /** Resets the number when the user signs out, and ignores a response that is still pending. */
  clear(): void {
    this.startRequest();
    this.show(0);
  }

  private show(count: number): void {
    runInAction(() => (this.unreadCount = count));
    PushUtil.setBadge(count);
  }
}

export const messageStore = new MessageStore();
