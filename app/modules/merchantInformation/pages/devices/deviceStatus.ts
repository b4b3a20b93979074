import { EventIds } from '@/services/reporting/EventIds';

const { ope_bindsuc_offshell_ck, ope_onsale_ck } = EventIds.Device;

const ON_SHELF = ['ONLINE_WAIT_USE', 'IN_SERVICE'];

/** Whether the device is offered to customers, or in use by one. */
const isOnShelf = (status = '') => ON_SHELF.includes(status);

export function bindingResultTitle(status?: string): string {
  if (isOnShelf(status)) return '该设备已上架成功';
  return status === 'STOP_SERVICE' ? '该设备已下架' : '该设备已绑定成功';
}

/** The next possible move: offering the device to customers (上架), or withdrawing it (下架). */
export const nextShelfAction = (status?: string) =>
  isOnShelf(status)
    ? ({ word: '下架', command: 'OFF_LINE', event: ope_bindsuc_offshell_ck } as const)
    : ({ word: '上架', command: 'ON_LINE', event: ope_onsale_ck } as const);
