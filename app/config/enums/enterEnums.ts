import { enumTable } from './enumTable';

/** The progress of an entry application, or of an entry notice. */
export const ENTER_STATUS = enumTable({
  ALL: '全部',
  WAITING_FOR_DEPART: '待发车',
  PARTIAL_DEPART: '部分发车',
  WAITING_FOR_DELIVER: '待交付',
  WAITING_FOR_CONFIRM: '待确认',
  COMPLETE_APPROACH: '进场完成',
  CANCEL: '已取消',
});
