import { ask } from '@/kit/screen/ask';
import type { TimesheetReply } from './WorkOrder';

const BILLED = '您提交的数据，平台已记录。因该日数据已出账，待平台确认后，才会计入账单';

/** Confirms the submission. For a day already billed, the message says that the change is reviewed first. */
export const showSubmitted = (reply?: TimesheetReply) =>
  ask({ title: '提交成功', text: reply?.billed && BILLED, cancel: '' });
