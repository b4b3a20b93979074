import type { MessageRecord } from '@/stores/messageStore';
import { time } from '../../model/clock';
import { Records } from '../../model/Records';
import { type User, users } from '../people/users';

export interface Message extends Omit<MessageRecord, 'taskId'> {
  userId: string;
}

/** Title, content, the screen that the message opens, and the permission that this screen requires. */
type Text = [title: string, content: string, pageName?: string, code?: string];

export const messageTo = (
  userId: string,
  [title, content, pageName]: Text,
  daysAgo = 0,
): Omit<Message, 'id'> => ({
  userId,
  title,
  content,
  createTime: time(-daysAgo),
  status: daysAgo > 7 ? 'READ' : 'UNREAD',
  navigate: pageName && JSON.stringify({ pageName }),
});

const texts: Text[] = [
  ['线索待跟进', '您有线索还未跟进，请尽快联系客户。', 'ClueTab', 'CLUE'],
  ['合同即将到期', '您跟进的合同将在7天后到期，请联系客户续签。', 'ContractList', 'CONTRACT'],
  ['客户信息待审核', '有客户提交了实名资料，请核对后审批。', 'ApproveList', 'CUSTOMER'],
  ['账单已出账', '本月账单已生成，请通知客户核对并确认。', 'Billing', 'BILLING'],
  ['设备进场提醒', '明日有2台设备计划进场，请提前与现场联系。', 'EnterWork', 'ENTER'],
  ['台班单待确认', '您有3张台班单等待确认，请及时处理。', 'WorkOrderList', 'DESK_SCHEDULE'],
  ['系统维护通知', '系统将于本周日凌晨1点至3点维护，期间无法提交单据。'],
];

/** The texts whose screens the user may open. */
export const textsFor = ({ codes }: User) => texts.filter(([, , , code]) => !code || codes.includes(code));

/** Sample messages. Everybody gets each of their texts three times, one a day. After a week, messages count as read. */
export const messageRecords = () =>
  new Records<Message>(
    900001,
    users.flatMap(user => {
      const own = textsFor(user);
      return [...own, ...own, ...own].map((text, day) => messageTo(user.id, text, day));
    }),
  );
