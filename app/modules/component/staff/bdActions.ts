import type { Action } from '@/kit/screen/Action';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { type DeliveryBd, pickDeliveryBd } from './pickDeliveryBd';

interface Delivered {
  /** Missing until a BD has been assigned. */
  deliverBdId?: string;
}

interface Distribution<Rec> {
  /** The permissions for assigning a BD, and for replacing them. */
  codes: { assign: string; change: string };
  idOf: (record: Rec) => string;
  /** Whether the record still needs a BD. */
  needsBd: (record: Rec) => boolean;
  send: (id: string, bd: DeliveryBd) => Promise<unknown>;
  /** The toast after a success. */
  done?: string;
}

/** The actions that assign a delivery BD to a record, or replace them. */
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
