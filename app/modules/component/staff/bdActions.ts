import type { Action } from '../screen/Action';
import { recordChanged } from '../screen/recordChanges';
import { runTask } from '../screen/runTask';
import { pickDeliveryBd } from './pickDeliveryBd';

interface Delivered {
  status: string;
  /** Missing until somebody is asked to see to it. */
  deliverBdId?: string;
}

interface Distribution<Rec> {
  /** The permissions that the first choice takes, and another one. */
  codes: { assign: string; change: string };
  idOf: (record: Rec) => string;
  send: (id: string, deliverBdId: string) => Promise<unknown>;
  /** Told when it is done. */
  done?: string;
}

/** Says which BD is to see to a record, until that is called off. */
export function bdActions<Rec extends Delivered>({
  codes,
  idOf,
  send,
  done,
}: Distribution<Rec>): Action<Rec>[] {
  const run = async (record: Rec) => {
    const bd = await pickDeliveryBd();
    if (!bd) return;
    const id = idOf(record);
    await runTask(async () => {
      await send(id, bd.deliverBdId);
      if (done) $toast(done);
      recordChanged(id);
    });
  };
  const isOpen = ({ status }: Rec) => status !== 'CANCEL';
  return [
    { name: '分配交付BD', code: codes.assign, when: record => isOpen(record) && !record.deliverBdId, run },
    { name: '更换交付BD', code: codes.change, when: record => isOpen(record) && record.deliverBdId, run },
  ];
}
