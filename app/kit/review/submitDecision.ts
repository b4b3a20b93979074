import { recordChanged } from '../screen/recordChanges';

/**
 * Sends a decision about a record, as part of a task. Everything that shows the record reloads. Pass an empty `done` if
 * the caller shows a message of its own.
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
