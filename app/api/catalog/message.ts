import { get, post } from '../endpoint';

/** Messages and push binding. */
export const message = {
  list: get('/notice/v1/api/message/page'),
  unreadCount: get('/notice/v1/api/message/unread/count'),
  read: post('/notice/v1/api/message/read'),
  readAll: post('/notice/v1/api/message/read/all'),
  bindingUserDevice: post('/notice/v1/api/user-device/push/binding'),
};
