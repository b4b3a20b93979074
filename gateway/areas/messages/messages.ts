import { area, type Call } from '../../Area';
import { paginate } from '../../lists';
import { type Message, messageTo, textsFor } from './Message';
import { findUser, users } from '../people/users';
import { requireFields } from '../../refuse';

/** The app marks a message as read by this id, not by the message's own. */
const taskOf = ({ id }: Message) => `task-${id}`;

const own = ({ model, user }: Call) => model.messages.all.filter(({ userId }) => userId === user.id);
const unread = (call: Call) => own(call).filter(({ status }) => status === 'UNREAD');

export const messages = area({
  title: '消息',
  handlers: {
    'message.list': (call, query) =>
      paginate(
        own(call).map(message => ({ ...message, taskId: taskOf(message) })),
        query,
      ),

    'message.unreadCount': call => unread(call).length,

    'message.read': (call, taskIds) => {
      for (const message of unread(call)) if (taskIds.includes(taskOf(message))) message.status = 'READ';
    },

    'message.readAll': call => {
      for (const message of unread(call)) message.status = 'READ';
    },

    'message.bindingUserDevice': (_call, form) => requireFields(form, { deviceId: '设备' }),
  },
  outside: [
    {
      label: '发送一条消息',
      choices: () => users.map(({ id, realName }) => ({ value: id, label: realName })),
      run: (model, id) => model.messages.add(messageTo(id, textsFor(findUser({ id }))[0]!)),
    },
  ],
});
