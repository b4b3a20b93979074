import dayjs from 'dayjs';
import { ask } from '@/kit/screen/ask';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { OrderDetail } from '../OrderDetail';
import { orderHasStatus, isSignedWithContract, isVoid } from '../orderState';

/** The warning on a joint venture's order, if there is one. */
export function leagueBanner(order: OrderDetail): string | undefined {
  if (orderHasStatus('CANCEL')(order)) return order.cancelReason || '取消原因';
  if (isVoid(order)) {
    return `客户与【${order.subjectName || '-'}】的框架合同已取消，请重新创建并审核`;
  }
  return isSignedWithContract(order) ? '承租方未签署框架合同，需与订单合同一起签署' : undefined;
}

/** The lease lasts until the end of that day. */
const dateText = (date?: string) => (date ? ` ${dayjs(date).format('YYYY年MM月DD日')}24点 ` : '-');

const TEXTS = {
  expiry: ['根据租赁设备的最晚预计进场时间和租赁时长计算，本次租赁将在', '到期，合同到期后，需要新签合同。'],
  end: ['本次租赁的设备都已退场，', '无新的设备进场起租，本次租赁结束。'],
};

/** Explains how the server determines the last day of a lease. */
export function explainDate(which: keyof typeof TEXTS, date?: string): void {
  const [before, after] = TEXTS[which];
  const title = (
    <VyText style={{ fontWeight: 'bold' }}>
      {before}
      <VyText style={{ color: color.red }}>{dateText(date)}</VyText>
      {after}
    </VyText>
  );
  void ask({ title, confirm: '我知道了', cancel: '' });
}
