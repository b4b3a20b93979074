const ON_SHELF = ['ONLINE_WAIT_USE', 'IN_SERVICE'];

/** It is offered to customers, or with one. */
export const isOnShelf = (status = '') => ON_SHELF.includes(status);

export function headlineOf(status?: string): string {
  if (isOnShelf(status)) return '该设备已上架成功';
  return status === 'STOP_SERVICE' ? '该设备已下架' : '该设备已绑定成功';
}
