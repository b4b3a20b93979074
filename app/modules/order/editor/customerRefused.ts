import { ask } from '@/kit/screen/ask';

/** The server's answer where a customer's particulars don't allow an order. */
export interface CustomerAuthResult {
  customerAuth?: boolean;
  customerAuthMessage?: string;
  customerId?: string;
}

/** Whether no order came about, though the server agreed. Then the user is told why, and may mend it. */
export async function customerRefused(reply: unknown): Promise<boolean> {
  const {
    customerAuth,
    customerAuthMessage: text,
    customerId: id = '',
  } = (reply ?? {}) as CustomerAuthResult;
  if (customerAuth !== false) return false;
  // The customer may be open below already; the order isn't left for that.
  if (await ask({ title: '无法创建订单', text, confirm: '修改客户信息' })) $push('CustomerDetails', { id });
  return true;
}
