import { recordChanged } from '../screen/recordChanges';

/**
 * Enters what was decided about a record, as a part of a task. Whatever shows the record hears of it. Where more is told
 * than `done`, that is empty.
 */
export async function submitDecision<Reply>(
  id: string,
  send: () => Promise<Reply>,
  done = '操作成功',
): Promise<Reply> {
  const reply = await send();
  if (done) $toast(done);
  recordChanged(id);
  return reply;
}
