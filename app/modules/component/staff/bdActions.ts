import type { Action } from '@/kit/screen/Action';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { type DeliveryBd, pickDeliveryBd } from './pickDeliveryBd';

interface Delivered {
  /** Missing until somebody is asked to see to it. */
  deliverBdId?: string;
}

interface Distribution<Rec> {
  /** The permissions that the first choice takes, and another one. */
  codes: { assign: string; change: string };
  idOf: (record: Rec) => string;
  /** Nobody has to see to it any more otherwise. */
  needsBd: (record: Rec) => boolean;
  send: (id: string, bd: DeliveryBd) => Promise<unknown>;
  /** Told when it is done. */
  done?: string;
}

/** Says which BD is to see to a record. */
export function bdActions<Rec extends Delivered>({
  codes,
  idOf,
  needsBd,
  send,
  done,
}: Distribution<Rec>): Action<Rec>[] {
  const run = async (record: Rec) => {
    const id = idOf(record);
    const bd = await pickDeliveryBd(id);
    if (!bd) return;
    await runTask(async () => {
      await send(id, bd);
      if (done) $toast(done);
      recordChanged(id);
    });
  };
  return [
    {
      name: '分配交付BD',
      icon: 'new_option_icon_share',
      code: codes.assign,
      when: record => needsBd(record) && !record.deliverBdId,
      run,
    },
    {
      name: '更换交付BD',
      icon: 'new_option_icon_replace',
      code: codes.change,
      when: record => needsBd(record) && record.deliverBdId,
      run,
    },
  ];
}
