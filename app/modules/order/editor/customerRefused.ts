import { ask } from '@/kit/screen/ask';

/** The server's response if the customer's data is insufficient for an order. */
export interface CustomerAuthResult {
  customerAuth?: boolean;
  customerAuthMessage?: string;
  customerId?: string;
}

/**
 * Whether no order was created although the server reported no error. The user is told why, and can open the customer's
 * page to fix it.
 */
export async function customerRefused(reply: unknown): Promise<boolean> {
  const {
    customerAuth,
    customerAuthMessage: text,
    customerId: id = '',
  } = (reply ?? {}) as CustomerAuthResult;
  if (customerAuth !== false) return false;
  // `$navigate` would return to the customer's page if it is open below, and close the order's form.
  if (await ask({ title: '无法创建订单', text, confirm: '修改客户信息' })) $push('CustomerDetails', { id });
  return true;
}
