import { recordChanged } from '../screen/recordChanges';

/** Enters what was decided about a record, as a part of a task. Whatever shows the record hears of it. */
export async function decide(id: string, send: () => Promise<unknown>, done = '操作成功'): Promise<void> {
  await send();
  $toast(done);
  recordChanged(id);
}
