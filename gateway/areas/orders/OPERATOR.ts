/** Lets the machines in its own name. */
export const OPERATOR = '上海澜栖设备租赁有限公司';
