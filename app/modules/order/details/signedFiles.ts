import type { OrderDetail } from '../OrderDetail';
import type { OrderAction } from '../orderState';

/** Leads to what was signed. It is called by how that came to be. */
export const signedFiles = (
  isThere: (order: OrderDetail) => unknown,
  open: (order: OrderDetail) => void,
): OrderAction[] =>
  [true, false].map(online => ({
    name: online ? '查看或下载签约文件' : '查看上传的签约文件',
    bar: 'main',
    when: order => isThere(order) && (order.signMethod === 'ONLINE_SIGN') === online,
    run: open,
  }));
