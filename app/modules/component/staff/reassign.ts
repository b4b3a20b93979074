import type { api } from '@/api/api';
import type { Action } from '@/kit/screen/Action';
import { recordChanged, recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { isAccessible } from './isAccessible';
import { pickNewBd } from './pickNewBd';

declare module '@/api/Calls' {
  interface Calls {
    'clue.deliver': (form: ReassignmentRequest) => void;
    'business.deliver': (form: ReassignmentRequest) => void;
    'order.deliver': (form: ReassignmentRequest) => void;
  }
}

interface ReassignmentRequest {
  ids: string[];
  salesBdId: string;
  salesBdName?: string;
}

interface Reassignable {
  id: string;
  salesBdId?: string;
}

/**
 * Assigns an open record to another sales BD, who is in charge from then on. So each record can only be reassigned once
 * from here.
 */
export function reassign<Rec extends Reassignable>(
  deliver: typeof api.clue.deliver,
  load: (query: { id: string }) => Promise<unknown>,
  { when, ...offer }: Pick<Action<Rec>, 'code' | 'when'>,
): Action<Rec> {
  const reassigned = new Set<string>();
  return {
    name: '转交',
    icon: 'transfer_icon',
    ...offer,
    when: record => !reassigned.has(record.id) && (!when || when(record)),
    run: async ({ id, salesBdId }) => {
      const picked = await pickNewBd({ exclude: salesBdId });
      if (!picked) return;
      await runTask(async () => {
        const { id: bdId, realName } = picked.to;
        await deliver({ ids: [id], salesBdId: bdId, salesBdName: realName });
        reassigned.add(id);
        $toast('转交成功！');
        if (await isAccessible(load({ id }))) return recordChanged(id);
        recordGone(id);
        $goBack();
      });
    },
  };
}
