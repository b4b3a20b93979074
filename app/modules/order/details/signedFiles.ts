import type { OrderDetail } from '../OrderDetail';
import type { OrderAction } from '../orderState';

/** The action that opens the signed files. Its name depends on whether the order was signed online or on paper. */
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
