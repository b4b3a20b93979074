import type { api } from '@/api/api';
import type { Action } from '@/kit/screen/Action';
import { recordChanged, recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { isAccessible } from './isAccessible';
import { pickTransfer } from './pickTransfer';

declare module '@/api/Calls' {
  interface Calls {
    'clue.deliver': (form: HandOver) => void;
    'business.deliver': (form: HandOver) => void;
    'order.deliver': (form: HandOver) => void;
  }
}

interface HandOver {
  ids: string[];
  salesBdId: string;
  salesBdName?: string;
}

interface Handled {
  id: string;
  salesBdId?: string;
}

/**
 * Transfers an open record to another sales BD, who is in charge from then on. So each record can only be transferred
 * once from here.
 */
export function handOver<Rec extends Handled>(
  deliver: typeof api.clue.deliver,
  load: (query: { id: string }) => Promise<unknown>,
  { when, ...offer }: Pick<Action<Rec>, 'code' | 'when'>,
): Action<Rec> {
  const handedOver = new Set<string>();
  return {
    name: '转交',
    icon: 'transfer_icon',
    ...offer,
    when: record => !handedOver.has(record.id) && (!when || when(record)),
    run: async ({ id, salesBdId }) => {
      const picked = await pickTransfer({ exclude: salesBdId });
      if (!picked) return;
      await runTask(async () => {
        const { id: bdId, realName } = picked.to;
        await deliver({ ids: [id], salesBdId: bdId, salesBdName: realName });
        handedOver.add(id);
        $toast('转交成功！');
        if (await isAccessible(load({ id }))) return recordChanged(id);
        recordGone(id);
        $goBack();
      });
    },
  };
}
